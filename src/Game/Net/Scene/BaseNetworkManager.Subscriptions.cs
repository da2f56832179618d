/*
 * Ties the handlers of a scene's network manager to the callback slots of the lobby and field
 * servants, and unties them again. Init reaches Subscribe, which notes the servants it uses;
 * Destroy reaches Unsubscribe, which works on those noted servants and not on the current
 * connections. HearLobby and HearField serve both directions through their flag, so one list of
 * slot and handler pairs covers beginning and ending. A derived manager that overrides them has to
 * call the base, or the common pushes and those of the features are not heard.
 */
namespace Game;

// What every scene hears: here of lobby and field themselves, in the folders of the features what belongs to one of them.
public partial class BaseNetworkManager
{
    /// <summary>
    /// The servant hooked into by the last Subscribe, null while none is heard. Init has already
    /// overwritten the connection fields when Subscribe runs, so only this field and the next still
    /// lead to the former servants.
    /// </summary>
    private OutGame.ClientCallbackOverride_? _lobbyPushes;
    private MultiGame.ClientCallbackOverride_? _fieldPushes;

    private void Subscribe()
    {
        // Must come before the two fields are set anew. Otherwise a second Init would lose the
        // former servants with the handlers still in their slots.
        Unsubscribe();
        // Stores the servant and tests it in one step. With a lobby but a null field connection,
        // _lobbyPushes is set and heard, _fieldPushes becomes null and HearField is not called.
        if ((_lobbyPushes = _outGameServer?.RequestCallBack) != null) HearLobby(_lobbyPushes, true);
        if ((_fieldPushes = _multiGameServer?.RequestCallBack) != null) HearField(_fieldPushes, true);
    }

    // The connections may hear through another servant by now: each channel has its own.
    private void Unsubscribe()
    {
        // Passes false over the same pairs that were hooked with true. Both fields are null
        // afterwards, so a further call, such as Destroy after a Subscribe that found no servant,
        // does nothing.
        if (_lobbyPushes != null) HearLobby(_lobbyPushes, false);
        if (_fieldPushes != null) HearField(_fieldPushes, false);
        (_lobbyPushes, _fieldPushes) = (null, null);
    }

    /// <summary>Begins or ends to hear the lobby. The manager of a kind of world adds what only that world hears.</summary>
    protected virtual void HearLobby(OutGame.ClientCallbackOverride_ lobby, bool on)
    {
        // The slot goes by ref because delegates are immutable: a changed one has to be written
        // back into the servant's field. The handler is a named method of this instance, so the
        // delegate made when ending equals the one made when beginning, by target and method.
        Pushes.Hear(on, ref lobby.InitPCTables_Callback__, OnNetInitPCTables);
        Pushes.Hear(on, ref lobby.InitPCSharedTables_Callback__, OnNetInitSharedTables);
        Pushes.Hear(on, ref lobby.ConnectionDuplicated_Callback__, ConnectionDuplicated);
        Pushes.Hear(on, ref lobby.KickOut_Callback__, KickOut);
        Pushes.Hear(on, ref lobby.RequestReConnect_Callback__, RequestReConnect);
        Pushes.Hear(on, ref lobby.SystemMessageNotify_Callback__, SystemMessageNotify);
        Pushes.Hear(on, ref lobby.ShutdownServerRemainTime_Callback__, ShutdownServerRemainTime);
        // HearField names the same handlers for its own table slots, so a change to the handling
        // of tables has to suit pushes from both connections.
        Pushes.Hear(on, ref lobby.UpdatePCSharedTables_Callback__, UpdateSharedTables);
        Pushes.Hear(on, ref lobby.UpdatePCTables_Callback__, UpdatePCTables);
        Pushes.Hear(on, ref lobby.UpdateRecentPlayZone_Callback__, UpdateRecentPlayZone);
        Pushes.Hear(on, ref lobby.OnConnectionWaitingStatus_Callback__, OnConnectionWaitingStatus);
        // Last, so that they find the records changed.
        foreach (var feature in FeaturePushes.All) feature.HearLobby(lobby, on);
    }

    /// <inheritdoc cref="HearLobby"/>
    protected virtual void HearField(MultiGame.ClientCallbackOverride_ field, bool on)
    {
        Pushes.Hear(on, ref field.OnNoneNotifyNetworkClosed_Callback__, OnNoneNotifyNetworkClosed);
        Pushes.Hear(on, ref field.OnJoinWaitTime_Callback__, OnJoinWaitTime);
        Pushes.Hear(on, ref field.OnMaxInventoryFullNoGainItem_Callback__, OnMaxInventoryFullNoGainItem);
        Pushes.Hear(on, ref field.PingAsync_Callback__, OnPingAsync);
        // Unlike the table updates, this has a handler of its own: the lobby's slot of the same
        // name goes to ConnectionDuplicated.
        Pushes.Hear(on, ref field.ConnectionDuplicated_Callback__, OnConnectionDuplicated);
        Pushes.Hear(on, ref field.LoadingCompletedAsync_Callback__, OnLoadingCompletedAsync);
        Pushes.Hear(on, ref field.OnGamePlayersStatus_Callback__, OnGamePlayersStatus);
        Pushes.Hear(on, ref field.OnJoin_Callback__, OnJoinPlayer);
        Pushes.Hear(on, ref field.OnJoinList_Callback__, OnJoinList);
        Pushes.Hear(on, ref field.OnLeave_Callback__, OnLeave);
        Pushes.Hear(on, ref field.OnLeaveList_Callback__, OnLeaveList);
        Pushes.Hear(on, ref field.CharacterDeath_Callback__, CharacterDeath);
        Pushes.Hear(on, ref field.CharacterDeathList_Callback__, CharacterDeathList);
        Pushes.Hear(on, ref field.UpdateAuthority_Callback__, UpdateAuthority);
        Pushes.Hear(on, ref field.ReleaseAuthority_Callback__, ReleaseAuthority);
        Pushes.Hear(on, ref field.UpdateEquipment_Callback__, UpdateEquipment);
        // Three slots with similar names, UpdateEquipment, this one and OnUpdateChangeEquipment
        // further down, lead to three different handlers. Keep the pairs apart when editing.
        Pushes.Hear(on, ref field.OnUpdateChangeCostumeEquipment_Callback__, UpdateCostume);
        Pushes.Hear(on, ref field.Transform_Callback__, OnTransform);
        Pushes.Hear(on, ref field.TransformList_Callback__, TransformList);
        Pushes.Hear(on, ref field.PointToPointMove_Callback__, PointToPointMove);
        Pushes.Hear(on, ref field.DirectionalMove_Callback__, DirectionalMove);
        Pushes.Hear(on, ref field.NaviPathMove_Callback__, NaviPathListMove);
        Pushes.Hear(on, ref field.AnimState_Callback__, AnimState);
        Pushes.Hear(on, ref field.OnNetActionList_Callback__, OnNetActionList);
        Pushes.Hear(on, ref field.OnNetAction_Callback__, OnNetAction);
        Pushes.Hear(on, ref field.UpdatePCTables_Callback__, UpdatePCTables);
        Pushes.Hear(on, ref field.UpdatePCSharedTables_Callback__, UpdateSharedTables);
        Pushes.Hear(on, ref field.CharacterHeal_Callback__, CharacterHeal);
        Pushes.Hear(on, ref field.ChangeAnimSpeed_Callback__, ChangeAnimSpeed);
        Pushes.Hear(on, ref field.OnQuestCompleted_Callback__, OnQuestCompleted);
        Pushes.Hear(on, ref field.BossUpdateAuthority_Callback__, BossUpdateAuthority);
        Pushes.Hear(on, ref field.OnPropInteractState_Callback__, OnPropInteractState);
        Pushes.Hear(on, ref field.UpdateRagePoint_Callback__, OnUpdateRagePoint);
        Pushes.Hear(on, ref field.OnUpdateObject_Callback__, OnUpdateObject);
        Pushes.Hear(on, ref field.OnUpdateGuildInfo_Callback__, OnUpdateGuildInfo);
        Pushes.Hear(on, ref field.OnUpdateChangeEquipment_Callback__, OnUpdateChangeEquipment);
        Pushes.Hear(on, ref field.OnUpdateChangeTitle_Callback__, OnUpdateChangeTitle);
        Pushes.Hear(on, ref field.OnDropReward_Callback__, OnDropReward);
        Pushes.Hear(on, ref field.OnMonsterSpawnBroadCast_Callback__, OnMonsterSpawnBroadCast);
        Pushes.Hear(on, ref field.OnMonsterDropRewardBroadCast_Callback__, OnMonsterDropRewardBroadCast);
        Pushes.Hear(on, ref field.OnStatBuff_Callback__, OnStatBuff);
        Pushes.Hear(on, ref field.OnActiveBuff_Callback__, OnActiveBuff);
        Pushes.Hear(on, ref field.OnGuardianNetPlayerChange_Callback__, OnGuardianPlayerChange);
        Pushes.Hear(on, ref field.OnGuardianUseActive_Callback__, OnGuardianUseActive);
        Pushes.Hear(on, ref field.OnUpdateShield_Callback__, OnUpdateShield);
        Pushes.Hear(on, ref field.OnUpdateBattlePower_Callback__, OnUpdateBattlePower);
        Pushes.Hear(on, ref field.OnCharacterMaxHP_Callback__, OnCharacterMaxHP);
        Pushes.Hear(on, ref field.OnMoveTargetZoneNotify_Callback__, OnMoveTargetZoneNotify);
        // The handler is virtual, so this one line also reaches an override such as the one in
        // BattleNetworkManager. An override must not hook the slot again.
        Pushes.Hear(on, ref field.OnLevelDesignOperate_Callback__, OnLevelDesignOperate);
        // FeaturePushes.All is built once, so the objects told to end are the same that were told
        // to begin. An override that calls the base first, as BattleNetworkManager does, hooks its
        // own slots after the features.
        foreach (var feature in FeaturePushes.All) feature.HearField(field, on);
    }
}
