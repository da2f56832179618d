/*
 * Shows one level of an errand and locks its button while the character's level is too low; the
 * owner gives the click action and marks the chosen slot.
 */
using Engine.UI;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game;

/// <summary>One level of an errand.</summary>
public sealed partial class UIDailyLevelSlot : UIComponent
{
    private const int LevelText = 150020;

    [Authored] private TextGraphic textLevelTitle = null!;
    [Authored] private SceneObject goLock = null!;
    [Authored] private SceneObject goSelect = null!;
    [Authored] private Button btnClick = null!;

    public bool IsLock { get; private set; }

    public void Set(DungeonPlayInfo row, int level, Action onSelect)
    {
        // Reaching the needed level is enough: with NeedLevel 30, level 29 is locked and level 30
        // is not.
        IsLock = level < row.NeedLevel;
        textLevelTitle.SetText(LevelText, row.NeedLevel);
        goLock.SetActive(IsLock);
        btnClick.Interactable = !IsLock;
        btnClick.OnClick.Set(onSelect);
    }

    public void Choose(bool isChosen) => goSelect.SetActive(isChosen);
}
