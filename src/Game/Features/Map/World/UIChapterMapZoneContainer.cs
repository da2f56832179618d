/*
 * Shows one zone on its chapter's map, together with the dungeon behind it, the price of a portal
 * and the lock. Init keeps the zone's row and draws everything from it, while SetLevelGapInfo can
 * be called again alone when the character's level changes. Pressing the marker opens the zone's
 * own map, and the level gap button explains the reward that SetLevelGapInfo stored last.
 */
using DB;
using Engine.UI;
using TBL.DungeonTable;
using TBL.MonsterTable;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>A field on the map of its chapter, with the dungeon that one reaches from it, if any.</summary>
public sealed partial class UIChapterMapZoneContainer : MapMarker
{
    private const int OnlyItems = 1402000000, OnlyGold = 1402000010, Nothing = 1402000020;

    [Authored] private Color _clrNormalBg = Color.White;
    [Authored] private Color _clrLockBg = new(0.4f, 0.4f, 0.4f);

    /// <summary>Tells what a character too strong for the field goes without.</summary>
    [Authored] private Button _levelGapBtn = null!;
    [Authored] private SceneObject? _dungeonInfo;
    [Authored] private Image? _dungeonImg;
    [Authored] private SceneObject? _dungeonDimImg;

    /// <summary>What a portal there takes.</summary>
    [Authored] private SceneObject _useTransportationFrame = null!;
    [Authored] private SceneObject _useEntranceTicketFrame = null!;

    private Zone? tbl_zone;
    private LevelGapReward? _levelGapReward;

    /// <param name="isOpen">The character has at least the quest that opens it.</param>
    public void Init(Zone tbl, bool isOpen)
    {
        tbl_zone = tbl;
        Show(tbl.Title, [tbl]);
        ColourName(isOpen ? _clrNormalBg : _clrLockBg);
        // A town shows no dungeon even if its row names one, and an ID without a row hides the
        // dungeon's part as well.
        var dungeon = tbl.WorldType == eWorldType.Town ? null : DungeonInfo.Map_.GetValueOrDefault(tbl.DungeonID);
        _dungeonInfo.Show(dungeon is not null);
        if (dungeon is not null && _dungeonImg) _dungeonImg.Sprite = Global.UIManager.GetIconSprite(dungeon.WorldImageName, true);
        SetLevelGapInfo();
        SetZoneOpenEffect(tbl.ZoneID);
        _useEntranceTicketFrame.Show(tbl.NeedTicket);
        _useTransportationFrame.Show(!tbl.NeedTicket);
    }

    public void SetLevelGapInfo()
    {
        if (tbl_zone is null) return;
        // Zone level minus character level, so a character of level 42 in a field of level 30
        // looks up -12.
        _levelGapReward = LevelGapReward.Of(tbl_zone.MonsterLevel - RecordHost.Player.character.level);
        // The button appears only if a row for the gap exists and denies gold, items or both.
        _levelGapBtn.Offer(_levelGapReward is not (null or { CostGain: true, DropGain: true }), ExplainLevelGap);
    }

    protected override void Open()
    {
        if (tbl_zone is { } zone) Global.UIManager.OpenUI<UIExpandMap>(false).Live()?.SetMapInfo(zone.WorldType, zone.ZoneID, -1, openFromMinimap: false);
    }

    private void SetZoneOpenEffect(int zoneId)
    {
        var status = ContentsOpenManager.GetZoneOpenStatus(zoneId);
        ShowLock(status, () => ContentsOpenManager.ShowZoneNotOpenPopup(zoneId));
        _dungeonDimImg.Show(status == ContentsOpenStatus.NotOpen);
    }

    private void ExplainLevelGap()
    {
        // Both gains together never offer the button, so DropGain here means that only the gold is
        // lost.
        var text = _levelGapReward switch
        {
            { DropGain: true } => OnlyItems,
            { CostGain: true } => OnlyGold,
            _ => Nothing,
        };
        Global.UIManager.OpenBaseTooltip(_levelGapBtn.Transform.Position, "", TextExtension.GetMessageText(text));
    }
}
