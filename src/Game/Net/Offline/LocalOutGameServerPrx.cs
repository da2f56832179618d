/*
 * Plays the lobby inside the process and owns the tables of the character. CreateCharacter has to
 * succeed first, since it builds them; SelectCharacterAsync then hands them to the client, and
 * JoinZoneChannelAsync passes the same objects to a new town or hunting field server. What that
 * server changes is therefore still here when the next zone is joined. Place keeps
 * recent_play_zone in step with the zone being entered, both for a new character and on a join.
 */
using DB.game;
using DB.game.friend;
using DB.game.guild;
using MultiGame;
using OutGame;
using TBL.PlayerTable;
using TBL.Quest;
using TBL.WorldMap;
using ZozivuVIR;
using LevelRow = TBL.PlayerLevelTable.Character;

namespace Game;

/// <summary>The lobby of offline play: one character, kept until the program ends.</summary>
public partial class LocalOutGameServerPrx(OutGame.ClientCallbackDisp_ clientCallback) : GameServerPrx
{
    private const ulong FirstCharacter = 1_000_000_001;
    /// <summary>
    /// NakedHealth stands in when no level row fits the character. FirstArrival is the gate number
    /// with which a new character is placed.
    /// </summary>
    private const int NakedHealth = 660, ChatChannels = 10, FirstArrival = -1, OnlyChannel = 1;

    /// <summary>
    /// These three are null until CreateCharacter sets them together, which is why a check of the
    /// first is enough in JoinZoneChannelAsync. Creating another character replaces all three.
    /// </summary>
    private PCTables? _localPCTables;
    private Friends? _localFriendTables;
    private GuildTables? _localGuildTables;

    public OutGame.ClientCallbackDisp_ ClientCallback { get; } = clientCallback;

    public override ValueTask<TwowayResponseObject_GetCharacterListAsync__> GetCharacterListAsync() =>
        new(new TwowayResponseObject_GetCharacterListAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    /// <summary>
    /// Reports success for any name; empty and taken names are turned down only in CreateCharacter.
    /// </summary>
    public override ValueTask<TwowayResponseObject_FindCharacterNameAsync__> FindCharacterNameAsync(string name) =>
        new(new TwowayResponseObject_FindCharacterNameAsync__ { ret__ = eSERVER_ERROR.SUCCESS });

    public override ValueTask<TwowayResponseObject_CreateCharacter__> CreateCharacter(eCharacterClassType classType, string name, t_customizing customizing)
    {
        var reply = new TwowayResponseObject_CreateCharacter__();
        var list = Global.DataManager.CharacterList;
        // The first test that applies decides. Without a character list the search for duplicates
        // is skipped, and the test of EquipInfo has to pass because NewCharacter indexes that map
        // by class.
        reply.ret__ = string.IsNullOrEmpty(name) ? eSERVER_ERROR.STRING_IS_EMPTY
            : list != null && (list.characterList.Exists(row => row.class_type == classType) || list.characterNameList.Exists(row => row.name == name))
                ? eSERVER_ERROR.ALREADY_CREATED_CHARACTER
            : !EquipInfo.Map_.ContainsKey(classType) ? eSERVER_ERROR.FAILURE
            : eSERVER_ERROR.SUCCESS;
        if (reply.ret__ != eSERVER_ERROR.SUCCESS) return new(reply);

        // One above the highest known ID, but never below FirstCharacter. An empty or missing list
        // gives 0 + 1, raised to 1000000001; a highest ID of 1000000004 gives 1000000005.
        reply.out_character_uid = Math.Max(FirstCharacter, (list?.characterList.Select(row => row.character_uid.Value).DefaultIfEmpty().Max() ?? 0) + 1);
        (_localPCTables, _localFriendTables, _localGuildTables) = (NewCharacter(classType, name, customizing), Friends.Create(), GuildTables.Create());
        _localPCTables.SetKey(reply.out_character_uid);
        _localFriendTables.SetKey(reply.out_character_uid);
        return new(reply);
    }

    /// <summary>
    /// Sends the tables of the last character created, without consulting character_uid. All three
    /// reach the client before the reply does, each through its hooked delegate if there is one,
    /// else through the method.
    /// </summary>
    public override ValueTask<TwowayResponseObject_SelectCharacterAsync__> SelectCharacterAsync(CharacterUid character_uid, int platform, string ip)
    {
        if (_localPCTables == null || _localFriendTables == null || _localGuildTables == null)
            return new(new TwowayResponseObject_SelectCharacterAsync__ { ret__ = eSERVER_ERROR.FAILURE });
        (ClientCallback.InitPCTables_Callback__ ?? ClientCallback.InitPCTables)(_localPCTables, default);
        (ClientCallback.InitFriends_Callback__ ?? ClientCallback.InitFriends)(_localFriendTables, default);
        (ClientCallback.InitGuildTables_Callback__ ?? ClientCallback.InitGuildTables)(_localGuildTables, default);
        return new(new TwowayResponseObject_SelectCharacterAsync__ { ret__ = eSERVER_ERROR.SUCCESS });
    }

    public override ValueTask<TwowayResponseObject_NextTutorialStep__> NextTutorialStep(int currentStep)
    {
        if (_localPCTables == null) return new(new TwowayResponseObject_NextTutorialStep__ { ret__ = eSERVER_ERROR.FAILURE });
        // First would throw if the row were missing; NewCharacter adds one for each type but None.
        // The step counts up from the stored value, not from currentStep.
        var step = _localPCTables.contents_info.First(row => row.type == eContentsInfoType.TutorialStep);
        step.value++;
        step.eflag = eDirtyFlag.UPDATE;
        (ClientCallback.UpdatePCTables_Callback__ ?? ClientCallback.UpdatePCTables)(_localPCTables, default);
        return new(new TwowayResponseObject_NextTutorialStep__ { ret__ = eSERVER_ERROR.SUCCESS });
    }

    public override ValueTask<TwowayResponseObject_JoinZoneChannelAsync__> JoinZoneChannelAsync(int zoneId, int warpGateId, int triggerBoxId, Position position,
        ChannelUid preferChannelUid)
    {
        // The result is set only on success, so every early exit returns this reply as it was
        // constructed.
        var reply = new TwowayResponseObject_JoinZoneChannelAsync__();
        if (_localPCTables == null || !Zone.Map_.TryGetValue(zoneId, out var zone)) return new(reply);
        // Only hunting fields and towns can be played offline. The server starts without a
        // callback.
        LocalMultiGameServerPrx? server = zone.WorldType switch
        {
            eWorldType.HuntingField => new LocalHuntingFieldServerPrx(null, zoneId, _localPCTables, _localFriendTables!, _localGuildTables!),
            eWorldType.Town => new LocalTownServerPrx(null, zoneId, _localPCTables, _localFriendTables!, _localGuildTables!),
            _ => null,
        };
        if (server == null) return new(reply);
        // This is the stored row, so Place changes what the zone server will read. With gate -1
        // and the same zone it stays untouched; gate 0 or higher, or another zone, sets it anew.
        var place = _localPCTables.recent_play_zone;
        // Who comes by no gate goes on where he was.
        if (warpGateId >= 0 || place.zone_id != zoneId) Place(place, zone, warpGateId);
        (reply.ret__, reply.outClientPrx, reply.out_channelUid, reply.outRecentPlayZone) = (eSERVER_ERROR.SUCCESS, server, OnlyChannel, place.CopyTable()!);
        // Marks the row in the reply, after CopyTable() has made it from the stored one.
        reply.outRecentPlayZone.eflag = eDirtyFlag.TRANSPORT;
        return new(reply);
    }

    /// <summary>
    /// Offers channels 0 to 9, all with the state Normal.
    /// </summary>
    public override ValueTask<TwowayResponseObject_PublicChatListAsync__> PublicChatListAsync() => new(new TwowayResponseObject_PublicChatListAsync__
    {
        ret__ = eSERVER_ERROR.SUCCESS,
        outChannelList = [.. Enumerable.Range(0, ChatChannels).Select(number => new Chat.Channel((ulong)number, eBusyState.Normal))],
    });

    public override ValueTask<TwowayResponseObject_JoinPublicChatAsync__> JoinPublicChatAsync(ChannelUid preferChannelUid) =>
        new(new TwowayResponseObject_JoinPublicChatAsync__ { ret__ = eSERVER_ERROR.SUCCESS, outChannelPrx = new LocalPublicChatPrx(preferChannelUid, null) });

    /// <summary>
    /// The order matters: class, level and equipment must be filled in before HealthOf reads them.
    /// The caller sets the key afterwards and must have checked that EquipInfo knows the class.
    /// </summary>
    private static PCTables NewCharacter(eCharacterClassType classType, string name, t_customizing customizing)
    {
        var tables = PCTables.Create();
        (tables.character.level, tables.character.class_type, tables.character_name.name) = (1, classType, name);
        tables.customizing.CopyFrom(customizing);
        foreach (var type in Enum.GetValues<eContentsInfoType>().Where(type => type != eContentsInfoType.None).Order())
            tables.contents_info.Add(new t_contents_info { type = type });
        // Item UIDs count from 1 in the order of the list, so they are unique within this
        // character.
        foreach (var (index, item) in EquipInfo.Map_[classType].Initialize_ItemID.Index())
            tables.equipment.Add(new t_equip_item { item_id = item, item_uid = (ulong)index + 1 });
        // Health is the level row's HP plus that of each item; items without a table row add 0.
        // With no level row and items of 40 and 15 HP, it is 660 + 40 + 15 = 715.
        tables.hp.value = HealthOf(tables);
        BeginFirstQuest(tables);
        return tables;
    }

    /// <summary>The most that the character can bear: by its level, and by what it wears.</summary>
    private static int HealthOf(PCTables tables) =>
        (Array.Find(LevelRow.Array_, row => row.ClassType == tables.character.class_type && row.Level == tables.character.level)?.HP ?? NakedHealth)
        + tables.equipment.Sum(item => TBL.ItemTable.EquipItem.Map_.GetValueOrDefault(item.item_id)?.HP ?? 0);

    /// <summary>The character stands where the first quest leads.</summary>
    private static void BeginFirstQuest(PCTables tables)
    {
        // With no quest groups the character gets no quest, and its place stays as
        // PCTables.Create() left it.
        if (QuestGroup.Array_ is not [var first, ..]) return;
        tables.quest.Add(new t_quest { id = first.QuestID, is_new = true });
        // A missing task gives zone 0. If no such zone exists, the quest is kept but no place is
        // set.
        var zoneId = Array.Find(QuestTask.Array_, task => task.TaskID == first.TaskID[0])?.TargetZoneID ?? 0;
        if (Array.Find(Zone.Array_, zone => zone.ZoneID == zoneId) is { } zone) Place(tables.recent_play_zone, zone, FirstArrival);
    }

    /// <summary>Notes that the character is where those arrive who come through a gate; unknown gates lead to the first place.</summary>
    private static void Place(t_recent_play_zone place, Zone zone, int gate)
    {
        (place.zone_type, place.zone_id, place.world_map_id) = (zone.WorldType, zone.ZoneID, zone.ZoneID);
        // The zone is already noted by now; without a scene or spawn points only the coordinates
        // keep their earlier values.
        if (Global.DataManager.LevelDesignData.GetLDScene(zone.ScenePathID)?._playerSpawnPoints is not { Length: > 0 } arrivals) return;
        // With points for gates 3 and 5, gate 5 takes the second, while gate 9 or FirstArrival
        // falls back to the first.
        var arrival = arrivals.FirstOrDefault(arrival => arrival.WarpGateID == gate, arrivals[0]);
        (place.pos_x, place.pos_y, place.pos_z, place.rad_y) = (arrival.Position.X, arrival.Position.Y, arrival.Position.Z, arrival.radY);
    }
}
