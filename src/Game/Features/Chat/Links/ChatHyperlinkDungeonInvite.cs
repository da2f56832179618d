/*
 * Carries an invitation to a dungeon party as a chat link. Its public fields are written to JSON
 * as the text of the line; a reader's client shows GetChatMessage in place of that JSON. A click
 * runs OnClick, which either says why the player cannot go or opens a popup whose confirmation
 * calls RequestJoinParty.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using TBL.DungeonTable;
using TBL.GuildTable;
using TBL.WorldMap;
using UIExtension;
using WaitingRoomChannel;

namespace Game;

/// <summary>Calls readers to a party that gathers for a dungeon.</summary>
public sealed class ChatHyperlinkDungeonInvite : ChatHyperlink
{
    private const int Hard = 200590, Raid = 200591, NotFromHere = 2000440, CameWithTicket = 4400060;

    public ulong _channelUid;
    public eWorldType _worldType;
    public int _dungeonTblId;
    public int _dungeonLevel;
    public string _partyLeaderName = "";

    /// <summary>The sentence that calls; it gets the dungeon's name.</summary>
    public int _inviteMessageId;

    [JsonConstructor]
    public ChatHyperlinkDungeonInvite()
        : base(ChatHyperlinkType.DungeonInvite) { }

    /// <summary>
    /// The base method writes with the type information of ChatHyperlink and would leave out the
    /// fields declared here.
    /// </summary>
    public override string GetJsonMessage() => JsonSerializer.Serialize(this, ChatLinkForm.Default.ChatHyperlinkDungeonInvite);

    /// <summary>
    /// The ids come from another client, so a dungeon or sentence that the tables lack gives an
    /// empty text.
    /// </summary>
    public override string GetChatMessage() =>
        DungeonInfo.Map_.TryGetValue(_dungeonTblId, out var dungeon) && TextExtension.GetText(_inviteMessageId, out var sentence) && sentence.Length > 0
            ? GetWorldTypeMessage(sentence, dungeon)
            : "";

    public string GetWorldTypeMessage(string messageFormat, DungeonInfo tblDungeon)
    {
        var call = StringUtil.Format(messageFormat, TextExtension.GetText(tblDungeon.Title));
        // Raid is tested first, so a raid of level 1 gets only the raid prefix; elsewhere level 1
        // gets the Hard one.
        if (_worldType == eWorldType.Raid) return $"{TextExtension.GetText(Raid)} {call}";
        return _dungeonLevel == 1 ? $"{TextExtension.GetText(Hard)} {call}" : call;
    }

    public override void OnClick()
    {
        if (FindRefusal() is { } refusal) Global.UIManager.OpenMsgPopup(refusal);
        else if (DungeonInfo.Map_.TryGetValue(_dungeonTblId, out var dungeon))
            Global.UIManager.OpenUI<UIDungeonPartyEnterPopup>(false)?.SetData(_partyLeaderName, dungeon, _dungeonLevel, RequestJoinParty);
    }

    public void RequestJoinParty()
    {
        // Asked only now, since time may have passed between the click and the confirmation in the
        // popup.
        if (!ZoneTravel.CheckLeaving()) return;
        Global.PartyManager.JoinLobby(new WaitingRoomChannelBase { channelUid = _channelUid, world_type = _worldType, tblIDX = _dungeonTblId, level = (short)_dungeonLevel })
            .LeaveRunning();
    }

    /// <summary>The message that says why the player cannot go from where he is.</summary>
    private static int? FindRefusal()
    {
        // Null means that the player may go. Being in a party refuses him wherever he stands.
        if (Global.PartyManager.IsInParty()) return NotFromHere;
        var here = Global.GameManager.IngameSetting;
        // A town or field refuses only if its zone needs a ticket, a guild zone only if it is a
        // mine during the mine war; other worlds refuse outright. A zone id without a row does not
        // refuse.
        return here.WorldType switch
        {
            eWorldType.Town or eWorldType.HuntingField => Zone.Map_.GetValueOrDefault(here.IngameID) is { NeedTicket: true } ? CameWithTicket : null,
            eWorldType.Guild => GuildManager.MineWarInfo._isInMineWar && GuildZone.Map_.GetValueOrDefault(here.IngameID) is { ZoneType: eGuildZoneType.Mine } ? NotFromHere : null,
            _ => NotFromHere,
        };
    }
}
