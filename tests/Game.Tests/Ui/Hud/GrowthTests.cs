/*
 * Checks what the fight page shows of experience and levels: the bar, the level celebration, the
 * text after a kill and the guide to growth. Most tests write to the player's record or raise the
 * level event, step frames and read the widgets back. The celebration is found through
 * UILevelUpWidget.Shown, which is null once it is over.
 */
using DB;
using Engine.UI;
using OutGame;

namespace Game.Tests.Ui.Hud;

/// <summary>What the page tells of experience and levels, and the way to more of both.</summary>
public sealed class GrowthTests : FightHost
{
    /// <summary>
    /// The first level spans 140 points: 35 / 140 is 25% and 139 / 140 is 99.2857%. 500 exceeds the
    /// span and is held at 100%.
    /// </summary>
    [Theory]
    [InlineData(0, "0%", 0)]
    [InlineData(35, "25%", 0.25f)]
    [InlineData(139, "99.2857%", 139 / 140f)]
    [InlineData(500, "100%", 1)]
    public void The_bar_shows_how_far_the_next_level_is(int experience, string text, float share)
    {
        var records = RecordHost.Player;
        (records.character.class_type, records.character.level, records.exp.value) = (eCharacterClassType.Varnoth, 1, experience);
        var bar = Part<ExpInfoWidget>(eHUDName.ExpInfo);
        bar.OnChangeExp();
        Frames(60);
        Assert.Equal(share, bar.Transform.Find("Bar/Fill")!.Owner.GetComponent<Image>()!.FillAmount, 4);
        // The percentage is drawn as one image per sign, so the text is put together from the
        // sprites of the active places.
        Assert.Equal(text, string.Concat(bar.Transform.Find("Status/Share")!.Children.ToArray().Where(place => place.Owner.ActiveSelf).Select(SignOf)));
    }

    [Fact]
    public void A_new_level_is_celebrated_at_once_whatever_covers_the_world()
    {
        // A page that is already open does not hold the celebration back, unlike one that opens
        // during it, which ends it.
        Global.UIManager.OpenUIScene(nameof(UIPetScene));
        RecordHost.Player.character.level = 11;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 2);
        // A talk that follows at once closes all windows.
        Global.UIManager.MoveTopUI();
        Frames(60);
        Assert.Equal("11", UILevelUpWidget.Shown!.Sign.Find("Level")!.Owner.GetComponent<TextGraphic>()!.Text);
        Frames(180);
        Assert.Null(UILevelUpWidget.Shown);
    }

    /// <summary>What burns on may fall after him, and bring it.</summary>
    [Fact]
    public void A_new_level_heals_who_stands_and_nobody_who_lies_there()
    {
        Own.Battle.HealthPoint = 1;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        Assert.Equal<int>(Own.Battle.MaxHealthPoint, Own.Battle.HealthPoint);
        Own.Battle.Die(-1);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        // The event must not raise the dead: health stays at 0 instead of going to the maximum.
        Assert.Equal<int>(0, Own.Battle.HealthPoint);
    }

    [Fact]
    public void A_new_level_gives_way_to_a_page_that_opens()
    {
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        Frames(10);
        Assert.NotNull(UILevelUpWidget.Shown);
        Global.UIManager.OpenUIScene(nameof(UIPetScene));
        Frames(2);
        Assert.Null(UILevelUpWidget.Shown);
    }

    [Fact]
    public void The_resting_screen_keeps_its_potion_on_the_way_to_another_place()
    {
        Global.UIManager.TogglePowerSavingMode(true);
        var icon = Scenes.FindComponents<UIPowerSaverPage>()[0].Transform.Find("Board/Potions/Potion/Icon")!.Owner.GetComponent<Image>()!;
        Assert.True(icon.Sprite != null);
        Global.UIManager.Destroy(false);
        // Destroy clears the UI, but the sprite on the resting screen must stay alive; the
        // comparison with null would be true for a destroyed one.
        Assert.True(icon.Sprite != null);
    }

    [Fact]
    public void Each_kill_says_what_it_brought()
    {
        RecordHost.Player.character.class_type = eCharacterClassType.Varnoth;
        var text = Part<ExpInfoWidget>(eHUDName.ExpInfo).Transform.Find("Gained")!.Owner;
        // The second gain comes while the text is still visible, so it is added: 12 + 12 reads 24.
        foreach (var expected in (string[])["+12 experience", "+24 experience"])
        {
            Gain(12);
            Frames(10);
            Assert.Equal((expected, true), (text.GetComponent<TextGraphic>()!.Text, text.GetComponent<CanvasGroup>()!.Alpha > 0.5f));
        }
        Frames(150);
        Assert.Equal(0, text.GetComponent<CanvasGroup>()!.Alpha);
        // The text has faded out, so the sum starts again at 7.
        Gain(7);
        Assert.Equal("+7 experience", text.GetComponent<TextGraphic>()!.Text);

        void Gain(long experience) => Meadow.Level.BaseGameMgr!.OnDropReward(0, 0, new RewardInfo { addExp = experience, items = [], consumeItems = [] });
    }

    [Fact]
    public void The_guide_asks_before_it_leads_anywhere_and_can_be_switched_off()
    {
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[2];
        // The guide may be switched off, and a plain search would then miss it.
        var guide = Global.UIManager.hud!.Owner.GetComponentInChildren<UICharGrowthPopup>(includeInactive: true)!;
        var (button, led) = (guide.Transform.Find("Ways/Draw")!.Owner.GetComponent<Button>()!, 0);
        // Without an action to lead to, the button is hidden.
        guide.SetButtonDetail("Nowhere", button, null);
        Assert.False(button.Owner.ActiveSelf);
        guide.SetButtonDetail("Nowhere", button, () => led++);
        Assert.True(button.Owner.ActiveSelf);
        button.OnClick.Invoke();
        Frames(1);
        // The click has only opened a question; the action waits for the right-hand button of that
        // message.
        Assert.Equal(0, led);
        Scenes.FindComponents<UIMsgPopupSimple>()[^1].Transform.Find("Box/Foot/BtnRight")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal(1, led);

        guide.OnGrowthNotShow();
        guide.Open();
        Assert.False(guide.Owner.ActiveSelf);
        // The choice is stored under the character's uid, so it holds for this character alone.
        Assert.Equal(1, Preferences.GetInt($"GrowthNotShow_{RecordHost.Player.character.character_uid}"));
    }

    /// <summary>
    /// Dot and Percent have to be tested first, since the last arm takes the final character of any
    /// other name as the digit.
    /// </summary>
    private static string SignOf(Transform place) => place.Owner.GetComponent<Image>()!.Sprite!.Name switch
    {
        var name when name.EndsWith("Dot") => ".",
        var name when name.EndsWith("Percent") => "%",
        var name => name[^1..],
    };
}
