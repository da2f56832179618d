using DB;
using Engine.UI;
using TBL.DungeonTable;
using UIExtension;

namespace Game;

/// <summary>Writes the levels of monsters on maps, and warns of those that nobody of the character's level withstands.</summary>
internal sealed class MonsterDanger
{
    /// <summary>The gauge of a target turns red from the same gap on.</summary>
    private const int GreatestGap = 4;

    private const int BossWithLevel = 916000318;

    private Color? _usual;

    /// <param name="level">That of the weakest monster there.</param>
    public void Mark(TextGraphic text, int level)
    {
        _usual ??= text.Color;
        text.Color = level - RecordHost.Player.character.level > GreatestGap ? Palette.Danger : _usual.Value;
    }

    /// <summary>Names who waits at the end of a dungeon.</summary>
    public void ShowBoss(TextGraphic text, DungeonInfo dungeon, int levelType)
    {
        var level = DungeonLevels.Find(dungeon.DungeonID, levelType)?.MonsterLevel ?? 0;
        text.SetText(BossWithLevel, level, TextExtension.GetText(dungeon.BossName));
        Mark(text, level);
    }
}
