using System.Collections;
using DB.game;
using MultiGame;
using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>Runs dungeons, raids and hunting fields.</summary>
public partial class DungeonGameManager : BattleGameManager
{
    private const float SightInRaids = 999;

    /// <summary>What was won in this run by pressing in time.</summary>
    public readonly List<RewardInfo> _qteRewardList = [];

    /// <summary>What monsters have left in this run.</summary>
    public readonly List<t_equip_item> _equipItemRewardList = [];
    public readonly List<t_consume_item> _consumeItemRewardList = [];

    private Commander? _enemyBossCharacter;

    public override Commander? EnemyBossCharacter
    {
        get => _enemyBossCharacter.Live();
        set => _enemyBossCharacter = value;
    }

    protected override float SightOfPlayers => isRaid() ? SightInRaids : 0;

    public bool isRaid() => Ingame.WorldType == eWorldType.Raid;

    /// <summary>The page begins once the world is there; in dungeons one is seen to arrive.</summary>
    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        _qteRewardList.Clear();
        yield return StartPage();
        if (Ingame.WorldType is eWorldType.QuestDungeon or eWorldType.Dungeon or eWorldType.Raid) yield return DirectAppear();
        Global.EventTriggerManager.AddListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
        if (Ingame.WorldType == eWorldType.Dungeon && AutoRepeatOn)
        {
            Ingame.AutoBattleMode = eAutoModeType.AutoSkill;
            Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.SetAutoGuardian(true);
        }
        WatchClosingTime();
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        character.AddQXComponent<QXReturnTownComponent>();
        if (Ingame.WorldType != eWorldType.HuntingField) character.AddQXComponent<DungeonWaitProcess>();
    }

    public override void OnDropReward(int monsterId, int sceneId, RewardInfo reward)
    {
        base.OnDropReward(monsterId, sceneId, reward);
        AddAutoRepeatReward(reward);
        if (reward.rewardType != eRewardReasonType.MonsterDead) return;
        _equipItemRewardList.AddRange(reward.items);
        foreach (var dropped in reward.consumeItems)
        {
            if (_consumeItemRewardList.Find(known => known.item_id == dropped.item_id) is { } known) known.count += dropped.count;
            else _consumeItemRewardList.Add(dropped.CopyTable()!);
        }
    }

    public override void CameraTarget(Commander target)
    {
        base.CameraTarget(target);
        if (ViewMode) FrameBoss(target, EnemyBossCharacter);
    }

    /// <summary>The camera goes back to who plays, but in a raid not to him alone.</summary>
    public override void ResetCameraTarget(Commander character)
    {
        base.ResetCameraTarget(character);
        FrameBoss(character, EnemyBossCharacter);
    }

    /// <summary>A companion begins to help a fallen player up, or stops.</summary>
    public void OnNetPlayerReviveReset(int networkSceneId, int helperNetworkSceneId, float remainSecond) =>
        Find<Commander>(networkSceneId)?.Battle.SetReviveHelpGaugeReset(networkSceneId, helperNetworkSceneId, remainSecond);

    /// <summary>The gauge above the fallen fills by itself.</summary>
    public void OnNetPlayerReviveIncrease(int networkSceneId) { }

    /// <inheritdoc cref="OnNetPlayerReviveIncrease"/>
    public void OnNetPlayerReviveDecrease(int networkSceneId) { }

    public void OnAppearBoss(object[] args)
    {
        if (args is [Commander boss, ..] && LocalPlayer is { } player) FrameBoss(player, boss);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Global.EventTriggerManager?.DetachListener(OnAppearBoss, QXEventTriggerType.AppearBoss);
    }

    /// <summary>Has the camera keep the boss in the picture, in raids whose place says how.</summary>
    private void FrameBoss(Commander character, Commander? boss)
    {
        if (boss && isRaid() && CameraMan?.GetCameraSetting<QXCameraSettingBoss>() is not null) BossTargetCamera?.SetFocusTransform(character.Transform, boss.Transform);
    }

    /// <summary>Without a player of his own: hired, or invited while the player is away.</summary>
    private static bool GoesAlong(Commander character) => character is Mercenary or Player { _peerInfo: NetPlayer { is_bot: true }, Stat.HasAuthority: true };

    /// <summary>The own character comes out of nowhere, and those who have no player go with whom brought them.</summary>
    private IEnumerator DirectAppear()
    {
        yield return ArrivalScene.Play(LocalPlayer);
        foreach (var character in Commanders)
        {
            if (character is not { Stat.Kind: EPlayerKind.Our, AiController: { } mind } || !GoesAlong(character)) continue;
            mind.Leader = character.HireCharacter.Live() ?? LocalPlayer;
            mind.SetAutoControl(eAutoModeType.ManualSkill);
        }
    }
}
