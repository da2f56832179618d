/*
 * Fills the caption at one plinth, with a leader's level, name, title and class or with the empty
 * view. Both SetContainer overloads go through StandAt, which switches the caption on, picks one
 * of the two views and moves it to a point on the screen. SetHide turns the whole caption off
 * until the next SetContainer.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;
using TBL.Ranking;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>Names who stands on a plinth of the hall, or says that nobody does.</summary>
public sealed partial class UITotalRankingCharacterContainer : UIComponent
{
    private const int LevelText = 150020;

    [Authored] private SceneObject goSlot = null!;
    [Authored] private SceneObject goEmptySlot = null!;
    [Authored] private Image imageTopRank = null!;
    [Authored] private Image imageClass = null!;
    [Authored] private TextGraphic textLv = null!;
    [Authored] private TextGraphic textTitle = null!;
    [Authored] private TextGraphic textName = null!;
    [Authored] private TextGraphic textRanking = null!;

    public void SetHide() => Owner.SetActive(false);

    /// <param name="screen">Where the plinth stands.</param>
    public void SetContainer(TotalRankingSideSlotData data, ContentsType rankType, int titleID, Vector2 screen)
    {
        StandAt(screen, isEmpty: false);
        textLv.Text = TextExtension.GetText(LevelText, data.level);
        textName.Text = Markup.Plain(data.name);
        textRanking.Text = GetRankDesc(rankType);
        imageClass.ShowSprite(Global.GameManager.IngameSetting.GetClassMarkSprite(data.classType, isBig: true));
        imageTopRank.ShowSprite(TotalRankingSideSlot.MarkOf(data.curRank));
        // The table is keyed by short, hence the cast. An id without a row gives null, which hides
        // the title and leaves it not bold.
        var title = TitleTable.Map_.GetValueOrDefault((short)titleID);
        textTitle.Show(title is not null);
        textTitle.Text = title.GetTitleColorName();
        textTitle.Bold = title?.IsBold == true;
    }

    /// <summary>Nobody leads this ranking.</summary>
    public void SetContainer(ContentsType rankType, Vector2 screen)
    {
        StandAt(screen, isEmpty: true);
        textRanking.Text = GetRankDesc(rankType);
    }

    /// <summary>
    /// Also gives an empty text for a ranking that has no row in the lobby table.
    /// </summary>
    public static string GetRankDesc(ContentsType type) =>
        Array.Find(RankingLobby.Array_, row => row.ContentsType == type) is { } row ? TextExtension.GetText(row.Message_ID) : "";

    private void StandAt(Vector2 screen, bool isEmpty)
    {
        Owner.SetActive(true);
        goSlot.SetActive(!isEmpty);
        goEmptySlot.SetActive(isEmpty);
        // The point is turned into the parent's own coordinates, so the parent must be a Rect or
        // the cast throws. If the conversion fails, the caption stays where it last stood.
        if (((Rect)Transform.Parent!).TryToLocal(screen, NearestCanvas?.Root.Camera, out var place)) Rect.LocalPosition = new Vector3(place, 0);
    }
}
