/*
 * Turns the network record of a player into a character in the world. OnCreate chooses the class
 * row and the names, lets the base create the object, and only then applies gear, health,
 * guardian, movement and options. InitStatFromPeer serves every player, while InitOwnStat adds
 * what is read from the own records and so runs for the own character alone.
 */
using DB;
using DB.game;
using MultiGame;
using TBL.PlayerPassive;
using TBL.PlayerTable;

namespace Game;

public partial class Player
{
    private static PCTables Own => RecordHost.Player;

    public override bool OnCreate(IObjectInfo info)
    {
        if (info is not NetworkObjInfo { _networkInfo: NetPlayer peer }) return false;
        isBot = Global.GameManager.IngameSetting.World.IsBot(peer);
        displayName = peer.Name;
        spawnPos = peer.position;
        AiController = GetComponent<AI.AIController>();
        if (!Character.Map_.TryGetValue(info.GetTblID(), out var row))
        {
            Log.Warning($"TBL.PlayerTable.Character IDX:{info.GetTblID()} 존재 하지 않습니다.");
            if (Character.Array_ is not [var plain, ..]) return false;
            // Somebody of a class that this client does not know is still to be seen.
            row = plain;
            // InitStatFromPeer later reads the class from peer.tblID, so the record must name the
            // class that was put in its place.
            peer.tblID = (int)plain.ClassType;
        }
        CharacterInfoHelper.SetPlayerDataTable(this, row, peer, useFullAi: false);
        // The sides tell the own player by this name.
        SetName(IsOwn(peer) ? "Player" : $"{info.GetNetworkSceneID()}[{displayName}]");
        _pathID = row.Resource_Path_ID;
        if (!base.OnCreate(info)) return false;

        InitStatFromPeer(peer);
        InitGuardian(peer.GuardianInfo, peer.GuardianLastActiveInfo, peer.GuardianCoolTimeInfoList);
        // In the body that is seen.
        CheckLoadingComplete();
        Battle.InitializeBattleState();
        if (!Stat.HasAuthority) RemoveController();
        // Applied once by hand, because the listener hears only later changes. A guardian that
        // InitGuardian has already brought is not created twice, as CallGuardian stops when there
        // is one.
        OnChangeEnvironmentSetting([]);
        Global.EventTriggerManager.AddListener(OnChangeEnvironmentSetting, QXEventTriggerType.ChangeEnvironmentOption);
        return true;
    }

    /// <summary>Takes over what the player wears, has learnt and bears.</summary>
    public void InitStatFromPeer(NetPlayer peer)
    {
        Stat.SetupEquipItemStat(peer.equipment!, isUnEquipment: false);
        if (IsMyPlayerCommander()) InitOwnStat((eCharacterClassType)peer.tblID);
        // Health is written after gear and passives, so the server's number has the last word over
        // them.
        Battle.HealthPoint = peer.HealthPoint;
        Battle.RefreshHealthPoint();
        Battle.EvadePoint = peer.EvadePoint;
    }

    /// <summary>Goes on with the movement in which the player is.</summary>
    public void CheckLoadingComplete()
    {
        if (Anim is not { } animation) return;
        var state = _peerInfo!.anim_state;
        // An unknown movement is only logged and still played; 0 and NoState are not checked, nor
        // is a body without a base animator.
        if (state is not (0 or CharacterAnimation.NoState) && animation.BaseAnimator.Live()?.HasState(state) == false)
            Log.Warning($"{Name} does not know the movement {state}.");
        animation.PlayAnimState(state, 0);
    }

    /// <summary>What only the own records tell: passives, posture, guardian and titles.</summary>
    private void InitOwnStat(eCharacterClassType classType)
    {
        // Each passive of level 0 is set up first, then the learnt ones are raised: one learnt to
        // level 3 is set up at 0 and then updated with 0 and 3.
        foreach (var passive in Info.Array_)
            if (passive.Level == 0) Stat.SetupPassiveStat(classType, passive.PassiveID, 0, isUnEquipment: false);
        foreach (var learnt in Own.passiveList) Stat.UpdatePassiveStat(classType, learnt.id, 0, learnt.level);

        characterPosture = eCharacterPostureType.None;
        if (classType == eCharacterClassType.Varnoth)
        {
            var choices = Global.Instance.playerGlobalInfo;
            // The default is stored in the global choices too, so the next creation finds Attack
            // instead of None.
            if (choices.PlayerPosture == eCharacterPostureType.None) choices.PlayerPosture = eCharacterPostureType.Attack;
            characterPosture = choices.PlayerPosture;
        }
        if (Own.guardianList.Find(guardian => guardian.guardian_uid == Own.guardianInfo.equip_guardian_uid) is { } equipped)
            Stat.SetupGuardianStat(equipped, isUnEquipment: false);
        // Shows the titles held now; the listener below follows later changes.
        OnUpdateTitle([]);
        Global.EventTriggerManager.AddListener(OnUpdateTitle, QXEventTriggerType.TitleChange);
    }
}
