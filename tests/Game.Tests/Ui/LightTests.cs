/*
 * Checks that lights which mark an event shine when it happens, fade by themselves and do not come
 * back when their surroundings are merely switched off and on or filled again. Both tests reduce a
 * light to one brightness from 0 to 1, read it after 3 frames to see it shine, and read it again
 * once it has had time to fade.
 */
using Engine.UI;
using Protocol.Tests.Tables;
using TBL.ItemDictionary;

namespace Game.Tests.Ui;

/// <summary>Lights that tell of what has just happened.</summary>
public sealed class LightTests : UiHost
{
    [Theory]
    [InlineData("GuardianRun/RunnerCard", "Face/Thanks")]
    [InlineData("Guardian/GuardianPlace", "Light")]
    [InlineData("Guild/Shop/Parcel", "Shine")]
    public void They_shine_each_time_it_happens_and_never_else(string template, string path)
    {
        var card = Assets.Load<SceneObject>($"UI_New/{template}")!.Copy();
        var light = card.Transform.Find(path)!.Owner;
        // The second round shows that a light which has faded starts afresh when it is switched on
        // again.
        for (var i = 0; i < 2; i++)
        {
            light.SetActive(true);
            Frames(3);
            Assert.InRange(Brightness(), 0.5f, 1);
            Frames(120);
            Assert.Equal(0, Brightness());
            light.SetActive(false);
        }
        light.SetActive(true);
        Frames(120);
        // The light itself stays switched on here and only the card around it goes and returns,
        // which is no new event.
        card.SetActive(false);
        card.SetActive(true);
        Frames(3);
        Assert.Equal(0, Brightness());

        // A light that is switched off counts as dark whatever its alpha says. Otherwise the
        // group's alpha is taken, or the image's where there is no group.
        float Brightness() => !light.Active ? 0 : light.GetComponent<CanvasGroup>()?.Alpha ?? light.GetComponent<Image>()!.Color.A;
    }

    /// <summary>The list fills its rows anew with every change of the records, amid a fight every few seconds.</summary>
    [Fact]
    public void A_row_of_the_book_shines_for_each_collection_that_was_completed_in_it_and_only_once()
    {
        Rows.Set<ItemDictionary>("ID=1", "ID=2");
        var row = Assets.Load<SceneObject>("UI_New/Books/Collection")!.Copy().GetComponent<UIDictionaryItemCollection>()!;
        var light = row.Transform.Find("Shine")!.GetComponent<CanvasGroup>()!;
        // The same row serves both collections in turn, so having shone for the first must not
        // keep it dark for the second.
        foreach (var collection in ItemDictionary.Array_)
        {
            var data = new DictionaryItemData { needPlayCompleteEffect = true };
            data.SetData(collection);
            Fill(data);
            Frames(3);
            Assert.InRange(Brightness(), 0.5f, 1);
            // Filling the row again amid the shine must not cut it short, while the same filling
            // after 90 frames must not start it anew.
            Fill(data);
            Assert.InRange(Brightness(), 0.5f, 1);
            Frames(90);
            Fill(data);
            Frames(3);
            Assert.Equal(0, Brightness());
        }

        void Fill(DictionaryItemData data)
        {
            // Switching the row off and on before each filling does what the list does to it when
            // the records change.
            row.Owner.SetActive(false);
            row.Owner.SetActive(true);
            row.SetData(data, null!);
        }

        float Brightness() => light.Owner.Active ? light.Alpha : 0;
    }
}
