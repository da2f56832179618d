using MultiGame;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.PathInfoTable;

namespace Game;

/// <summary>
/// The world in play and what the player chose for it. There is one, kept by <see cref="GameManager"/>; the way into a world fills
/// it before the scene is loaded.
/// </summary>
public sealed partial class IngameSetting
{
    private eWorldType _ingameBattleType = eWorldType.NONE;
    private eAutoModeType _AutoBattleMode;

    /// <summary>The rules of messages begin anew too: they may still hold the world of a game that ended in this process.</summary>
    public IngameSetting() => (WorldType, IngameID, IsPvp) = (eWorldType.NONE, 0, false);

    /// <summary>The entered world, or that of the story dungeon in it.</summary>
    public eWorldType WorldType
    {
        get => IsStoryMode && TblGameMode is not null ? TblGameMode.WorldType : _ingameBattleType;
        set
        {
            _ingameBattleType = value;
            TellRules();
        }
    }

    /// <summary>What that kind of world is like.</summary>
    internal WorldKind World => WorldKinds.Of(WorldType);

    /// <summary>1 when a party entered the dungeon, 0 after a quick match.</summary>
    public int WorldTypeArg { get; set; }

    /// <summary>The world's row: a zone, a dungeon or another, by the kind of world.</summary>
    public int IngameID
    {
        get;
        set => SceneHost.IngameID = field = value;
    }

    /// <summary>The dungeon's difficulty, −1 in zones.</summary>
    public int IngameLevelType { get; set; }

    public ChannelUid ChannelUid { get; set; }

    /// <summary>When the world was entered or another channel asked for; the next change has to wait from then on.</summary>
    public DateTime LastChangeZoneChannelTime { get; set; }

    public eGameResult GameResult { get; set; }

    /// <summary>Limits what developers may spawn; none for no limit.</summary>
    public List<int>? WantMonsterIdList { get; set; }

    /// <summary>The page over the present scene.</summary>
    public UIBaseBattlePage? IngamePage { get; set; }

    public short MonsterLevel { get; set; }

    /// <summary>What the world allows.</summary>
    public GameMode? TblGameMode
    {
        get;
        set
        {
            field = value;
            TellRules();
        }
    }

    public AreaPath? TblAreaPath { get; set; }

    public byte SkillSetIndex { get; set; }

    /// <summary>Setting it tells the event bus.</summary>
    public eAutoModeType AutoBattleMode
    {
        get => _AutoBattleMode;
        set
        {
            _AutoBattleMode = value;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerAutoChanged, value);
        }
    }

    /// <summary>The player is in a story dungeon inside a field.</summary>
    public bool IsStoryMode { get; private set; }

    public int StoryDungeonId { get; private set; }

    public CameraFreesetType CameraFreesetType { get; set; }

    public bool IsUsingAutoZoom { get; set; } = true;

    public TextEffectManagerWidget? TextEffectManager { get; set; }

    /// <summary>The music of the area.</summary>
    public string DungeonBgm { get; set; } = "";

    /// <summary>Players of other guilds are enemies.</summary>
    public bool IsPvp
    {
        get;
        set => SceneHost.IsPvp = field = value;
    }

    public eHudAutoTargetType AutoTargetType { get; set; } = eHudAutoTargetType.CameraOnTarget;

    public eTargetLockType TargetLockType { get; set; } = eTargetLockType.Free;

    /// <summary>Begins anew for a character that was just chosen.</summary>
    public void Initialize()
    {
        ClearIngameSettingData();
        ClearRecentDungeonData();
        ForgetWhatAwaits();
        SetStoryMode(false, 0);
    }

    /// <summary>Forgets the last world.</summary>
    public void ClearIngameSettingData()
    {
        WorldType = eWorldType.NONE;
        IngamePage = null;
        TblAreaPath = null;
        TblGameMode = null;
        _AutoBattleMode = eAutoModeType.None;
    }

    /// <summary>
    /// Enters or leaves a story dungeon. Its rules take over when it has some; whoever leaves it sets
    /// <see cref="TblGameMode"/> back to the world's.
    /// </summary>
    public void SetStoryMode(bool storyMode, int dungeonId)
    {
        if (storyMode == IsStoryMode) return;
        (IsStoryMode, StoryDungeonId) = (storyMode, dungeonId);
        if (storyMode && DungeonInfo.Map_.TryGetValue(dungeonId, out var dungeon) && GameMode.Map_.TryGetValue(dungeon.GameModeID, out var mode))
            TblGameMode = mode;
        TellRules();
    }

    public bool IsAutoBattleMode() => _AutoBattleMode is eAutoModeType.ManualSkill or eAutoModeType.AutoSkill;

    public Sprite? GetClassMarkSprite(eCharacterClassType characterClass, bool isBig) =>
        Global.UIManager.GetIconSprite($"icon_class_{(isBig ? "big" : "small")}_pc{(int)characterClass:D2}", true);

    /// <summary>The rules of messages judge friend and foe by the world.</summary>
    private void TellRules() => (SceneHost.WorldType, SceneHost.Sides) = (WorldType, World.Sides);
}
