/*
 * Draws one monster's icon, found by its ID in the monster table; an ID that the table lacks
 * leaves the image as it was.
 */
using Engine.UI;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>One of the monsters that wait behind an entrance.</summary>
[Waiting("The list of dungeons shows the bosses alone.")]
public sealed partial class UIDungeonEnteranceMonsterContainer : UIComponent
{
    [Authored] private Image _imgIcon = null!;

    public void Init(int monsterID)
    {
        if (MonsterRow.Map_.TryGetValue(monsterID, out var row)) _imgIcon.ShowSprite(Global.UIManager.GetIconSprite(row.DisplayIconSprite_path, true));
    }
}
