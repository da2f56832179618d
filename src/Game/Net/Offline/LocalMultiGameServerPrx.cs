/*
 * Answers a channel's requests inside the process from the player's own tables, so that offline
 * play needs no service. Where a request alters a quest or the forced tutorial, the handler
 * changes _localPCTables first and then sends the changed rows through Push to ClientCallback,
 * before its reply returns. The tables come in through the constructor and are shared with whoever
 * made the channel, so progress made here outlives it. A derived class may set LDScene during
 * construction, and LoadingCompletedAsync lists the NPCs found there.
 */
using System.Numerics;
using DB;
using DB.game;
using DB.game.friend;
using DB.game.guild;
using LevelDesign;
using MultiGame;
using TBL.NPCTable;
using ZozivuVIR;

namespace Game;

/// <summary>A channel of offline play: the player alone among the characters to talk to.</summary>
public class LocalMultiGameServerPrx(ClientCallbackDisp_? clientCallback, PCTables localPCTables, Friends localFriendTables, GuildTables localGuildTables) : ServerPrx
{
    protected readonly PCTables _localPCTables = localPCTables;
    protected readonly Friends _localFriendTables = localFriendTables;
    protected readonly GuildTables _localGuildTables = localGuildTables;

    /// <summary>
    /// Null in a server fresh from JoinZoneChannelAsync, and may be set later. While it is null,
    /// Push and AnimState tell nobody, yet the tables still change.
    /// </summary>
    public ClientCallbackDisp_? ClientCallback { get; set; } = clientCallback;

    public LDScene? LDScene { get; protected init; }

    /// <summary>
    /// Two sources meet here: identity, health, equipment and looks come from RecordHost.Player,
    /// but the place comes from recent_play_zone, which JoinZoneChannelAsync settles before it
    /// hands out the channel.
    /// </summary>
    public override ValueTask<TwowayResponseObject_GetMyNetPlayer__> GetMyNetPlayer()
    {
        var tables = RecordHost.Player;
        var reply = new TwowayResponseObject_GetMyNetPlayer__ { ret__ = eSERVER_ERROR.SUCCESS };
        var player = reply.outMyNetPlayer;
        player.type = eObjectType.PLAYER;
        player.HealthPoint = player.MaxHealthPoint = tables.hp.value;
        player.tblID = (int)tables.class_type;
        (player.CharacterUID, player.name) = (tables.character_uid, tables.name);
        player.equipment.AddRange(tables.equipment.Select(item => item.CopyTable()!));
        player.customizing.CopyFrom(tables.customizing);
        var place = _localPCTables.recent_play_zone;
        (player.position, player.radY) = (new Vector3(place.pos_x, place.pos_y, place.pos_z), place.rad_y);
        return new(reply);
    }

    /// <summary>Nobody runs any.</summary>
    public override ValueTask<TwowayResponseObject_RequestEventsList__> RequestEventsList() =>
        new(new TwowayResponseObject_RequestEventsList__ { ret__ = eSERVER_ERROR.SUCCESS });

    /// <summary>Nobody else is there to hear it.</summary>
    public override ValueTask<TwowayResponseObject_ChatAsync__> ChatAsync(bool toParty, string msg) =>
        new(new TwowayResponseObject_ChatAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_LoadingCompletedAsync__> LoadingCompletedAsync(ClientCallbackPrx roomClientCallback)
    {
        var reply = new TwowayResponseObject_LoadingCompletedAsync__
        {
            ret__ = eSERVER_ERROR.SUCCESS,
            outGuidForVoiceChat = Guid.NewGuid().ToString(),
            outNow = NetworkDevice.Now,
        };
        // Without a scene the whole chain yields null and falls back to an empty list, so the
        // request succeeds with no objects. Each NPC's _tblID has to be a key of NPC.Map_, as its
        // name is read there without a check.
        foreach (var place in LDScene?._objects.OfType<LDSpawnObject>().Where(place => place._objectType == eObjectType.NPC) ?? [])
        {
            // The scene ID is taken over from the level design, not made up here, because
            // RequestActionAsync compares the ID it receives with the TargetID of a quest's task.
            reply.outNetworkObjects.Add(new NetNPC
            {
                networkSceneID = place._networkSceneID,
                type = eObjectType.NPC,
                tblID = place._tblID,
                name_index = NPC.Map_[place._tblID].Name,
                position = place._position,
                radY = place._radY,
            });
        }
        return new(reply);
    }

    public override ValueTask<TwowayResponseObject_LeaveAsync__> LeaveAsync() => new(new TwowayResponseObject_LeaveAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_QuestGroupAlarmOff__> QuestGroupAlarmOff(int questID)
    {
        var reply = new TwowayResponseObject_QuestGroupAlarmOff__();
        var quest = _localPCTables.quest.Find(quest => quest.id == questID);
        // Catches a missing quest as well as one that is no longer new, so a second call for the
        // same quest gets FAILURE and pushes nothing.
        if (quest is not { is_new: true })
        {
            reply.ret__ = quest == null ? eSERVER_ERROR.NOT_EXIST_QUEST_DATA : eSERVER_ERROR.FAILURE;
            return new(reply);
        }
        quest.is_new = false;
        Push(quest);
        reply.ret__ = eSERVER_ERROR.SUCCESS;
        return new(reply);
    }

    /// <summary>Counts what the player did for a quest, such as a talk.</summary>
    public override ValueTask<TwowayResponseObject_RequestActionAsync__> RequestActionAsync(
        NetworkSceneId network_scene_id, eObjectActionType action_type, Vector3 position)
    {
        // One action may count for several quests, each pushed by itself. Finished tasks are
        // passed over, so their quantity does not grow further, and the request succeeds even if
        // nothing matched.
        foreach (var quest in _localPCTables.quest)
        {
            if (quest.IsTaskComplete || quest.tbl_questTask is not { } task || task.TargetID != network_scene_id || task.ActionType != action_type) continue;
            quest.quantity++;
            Push(quest);
        }
        return new(new TwowayResponseObject_RequestActionAsync__ { ret__ = eSERVER_ERROR.SUCCESS });
    }

    /// <summary>Goes on to the next task. No quest ends without a service, since its reward would be lost.</summary>
    public override ValueTask<TwowayResponseObject_RequestQuestTaskCompleteAsync__> RequestQuestTaskCompleteAsync(int questID)
    {
        var quest = _localPCTables.quest.Find(quest => quest is { IsTaskComplete: true, tbl_quest: not null } && quest.id == questID);
        // Reading past the end gives 0, which counts like an ID of 0 in the list. With TaskID 101,
        // 102, 0, index 0 finds 102 and moves on, while index 1 finds 0 and is the last. A quest
        // not found, or with its task unfinished, ends in the same FAILURE_IGNORE.
        var isLast = quest is null || quest.tbl_quest!.TaskID.ElementAtOrDefault(quest.task_index + 1) <= 0;
        if (!isLast)
        {
            (quest!.task_index, quest.quantity) = (quest.task_index + 1, 0);
            Push(quest);
        }
        return new(new TwowayResponseObject_RequestQuestTaskCompleteAsync__ { ret__ = isLast ? eSERVER_ERROR.FAILURE_IGNORE : eSERVER_ERROR.SUCCESS });
    }

    public override ValueTask<TwowayResponseObject_SetForceTutorial__> SetForceTutorial(int tutorialID, bool isCompleted)
    {
        (_localPCTables.tutorial_force.tutorial_id, _localPCTables.tutorial_force.is_completed) = (tutorialID, isCompleted);
        var changes = PCTables.Create();
        // The flag is set after CopyFrom, so that the copied row cannot overwrite it.
        changes.tutorial_force.CopyFrom(_localPCTables.tutorial_force);
        changes.tutorial_force.eflag = eDirtyFlag.UPDATE;
        Push(changes);
        return new(new TwowayResponseObject_SetForceTutorial__ { ret__ = eSERVER_ERROR.SUCCESS });
    }

    /// <summary>
    /// Sends the stored row itself, not a copy. It is marked UPDATE only while the callback runs
    /// and goes back to NONE afterwards.
    /// </summary>
    private void Push(t_quest quest)
    {
        quest.eflag = eDirtyFlag.UPDATE;
        var changes = PCTables.Create();
        changes.quest.Add(quest);
        Push(changes);
        quest.eflag = eDirtyFlag.NONE;
    }

    /// <summary>
    /// A delegate hooked into UpdatePCTables_Callback__ takes the place of the method; only one of
    /// the two is called.
    /// </summary>
    private void Push(PCTables changes)
    {
        if (ClientCallback != null) (ClientCallback.UpdatePCTables_Callback__ ?? ClientCallback.UpdatePCTables)(changes, default);
    }

    public override void CharacterTarget(NetworkSceneId networkSceneId, NetworkSceneId targetNetworkSceneId) { }

    public override void AnimState(AnimStateInfo animStateInfo)
    {
        if (ClientCallback != null) (ClientCallback.AnimState_Callback__ ?? ClientCallback.AnimState)(animStateInfo, default);
    }
}
