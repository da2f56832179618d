using System.Collections;

namespace Game;

/// <summary>Runs the game of a scene where there is fighting: its time, its end, and who falls and rises in it.</summary>
public partial class BattleGameManager : BaseGameManager
{
    private float _remainSlowTime;

    /// <summary>When the battle began, by the servers' clock.</summary>
    public DateTime GameStartTime { get; private set; }

    /// <summary>The player who owns the room, by its number in the scene.</summary>
    public int RoomOwnerNetworkID { get; set; } = -1;

    /// <summary>Names the players' voice chat.</summary>
    public string VoiceChatGUID { get; set; } = "";

    /// <summary>The damage that the own side has done in this battle.</summary>
    public int _ourTotalHitDamage;

    /// <summary>The boss of the present battle, where there can be one.</summary>
    public virtual Commander? EnemyBossCharacter
    {
        get => null;
        set { }
    }

    public override void OnLevelStart(ManagerSetting managerSetting)
    {
        base.OnLevelStart(managerSetting);
        InitializePlayerCamera();
        InitializePathGraph();
        _ourTotalHitDamage = 0;
    }

    public override IEnumerator OnGameStart()
    {
        yield return base.OnGameStart();
        IsInBattle = true;
        GameStartTime = NetworkDevice.Now;
    }

    /// <summary>Gives a character all that it can do and suffer in a fight.</summary>
    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<IdleProcess>();
        character.AddQXComponent<NewAttackProcess>();
        character.AddQXComponent<NoControllProcess>();
        character.AddQXComponent<SkillProcess>();
        character.AddQXComponent<ChargingSkillProcess>();
        character.AddQXComponent<BattleDeathComponent>();
        character.AddQXComponent<DamageProcess>();
        character.AddQXComponent<QXInteractComponent>();
        character.AddQXComponent<IgnoreAndTrackSkillProcess>();
        character.AddAndRunQXComponent<SkillUpdateProcess>();
        character.AddAndRunQXComponent<AttackUpdateProcess>();
        character.AddQXComponent<ForceMoveProcess>();
        character.AddQXComponent<QXCharActionCCStun>();
        character.AddQXComponent<QXCharActionCCFreeze>();
        character.AddQXComponent<QXCharActionKnockback>();
        character.AddQXComponent<QXCharActionCCSilent>();
        character.AddQXComponent<QXCharActionCCTaunt>();
        character.AddQXComponent<QXCharActionCCChaos>();
        character.AddQXComponent<QXCharActionDodge>();
    }

    /// <summary>Slows everything down for some seconds; without any, time runs as usual again. Players who fight each other are never slowed.</summary>
    public void SlowTime(float timeScale, float sustainTime)
    {
        if (Ingame.World.IsDuel) return;
        _remainSlowTime = sustainTime;
        if (sustainTime > 0) Clock.TimeScale = timeScale;
        else SetTimeToNormalSpeed();
    }

    /// <summary>Takes the texts over the world and over all characters away.</summary>
    public void ClearAllAlarmTexts()
    {
        Ingame.IngamePage.Live()?.ClearAllAlarmTexts();
        Ingame.TextEffectManager.Live()?.ClearAll();
    }

    /// <summary>The boss has come: its dungeon may have music for it.</summary>
    public void OnBossAppear()
    {
        var dungeon = Array.Find(TBL.DungeonTable.DungeonLevelInfo.Array_, level => level.ScenePathID == Ingame.TblAreaPath?.Path_ID);
        if (dungeon is { BossBGM.Length: > 0 }) PlayBGM(dungeon.BossBGM);
        else PlayBGM();
    }

    public bool IsRoomOwner() => LocalPlayer is { } player && player.NetworkSceneId == RoomOwnerNetworkID;

    public bool IsQuickStart() => Ingame.WorldTypeArg == 0;

    public string GetDungeonName() => UIExtension.TextExtension.GetText(TBL.DungeonTable.DungeonInfo.Find(Ingame.IngameID)?.Title ?? 0);

    /// <summary>Whether two sets differ in what they hold.</summary>
    public static bool IsChangeSkillSet(List<int> list1, List<int> list2) => list1.Count != list2.Count || !list1.TrueForAll(list2.Contains);

    protected override void OnFrame()
    {
        if (IsInBattle) BattleElapsedTime += Clock.Delta;
        UpdateSlowTime();
        UpdatePlayerCameraSettings();
        UpdateViewMode();
    }

    /// <summary>Counts in real time, but not while the game is paused.</summary>
    private void UpdateSlowTime()
    {
        if (_remainSlowTime <= 0 || Clock.TimeScale <= 0) return;
        _remainSlowTime -= Clock.UnscaledDelta;
        if (_remainSlowTime > 0) return;
        _remainSlowTime = 0;
        SetTimeToNormalSpeed();
    }
}
