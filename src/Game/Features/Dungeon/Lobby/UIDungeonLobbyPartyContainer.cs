/*
 * Shows one place of the party in one of four states: taken, open to invitation, free or waiting
 * for an answer. The Add methods choose the state through Show, and AddPartySlot also keeps the
 * Peer that the Update methods read later. Those refresh the leader's mark, readiness and
 * connection on their own, without the place being filled again. Party data comes from the shared
 * QXPartyManager.
 */
using System.Collections;
using System.Globalization;
using DB;
using Engine.Text;
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>A place of the party: who stands there, or that somebody can be invited.</summary>
public sealed partial class UIDungeonLobbyPartyContainer : UIComponent
{
    private const int LevelAndName = 700600, NoDungeonYet = 2000290;
    private const int Ready = 916000301, OnTheWay = 916000302;

    [Authored] private SceneObject _goParty = null!;
    [Authored] private SceneObject _goLeader = null!;
    [Authored] private SceneObject _goEquipItemAvgLevel = null!;
    [Authored] private TextGraphic _txtEquipItemAvgLevel = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private UI_DyeImage _imgGuildIcon = null!;
    [Authored] private TextGraphic _txtGuild_name = null!;
    [Authored] private SceneObject _txtMercenary = null!;
    [Authored] private TextGraphic _txtBattlePower = null!;

    /// <summary>Whether a player is in the room, or still on his way back from the last run.</summary>
    [Authored] private TextGraphic _txtReady = null!;
    [Authored] private Button _btnBan = null!;
    [Authored] private SceneObject _goAdd = null!;

    /// <summary>For who does not lead, and invites nobody.</summary>
    [Authored] private SceneObject _goFree = null!;
    [Authored] private Button _btnInvite = null!;
    [Authored] private SceneObject _goInviting = null!;
    [Authored] private SceneObject _goConnectConditionGood = null!;
    [Authored] private SceneObject _goConnectConditionWarning = null!;
    [Authored] private SceneObject _goConnectConditionBad = null!;
    [Authored] private SceneObject _goConnectConditionWorst = null!;

    /// <summary>
    /// The condition at the last update, kept so that the good sign appears only when a connection
    /// has recovered.
    /// </summary>
    private NetPingCondition _prePing;

    /// <summary>None for an empty place.</summary>
    public NetCharacter? Peer { get; private set; }

    private static QXPartyManager Party => Global.PartyManager;

    public void AddPartySlot(NetCharacter? peer)
    {
        // Set before anything is drawn, because UpdateReady, reached through ShowName, and
        // UpdateLeader both read it.
        Peer = peer;
        Show(_goParty);
        if (peer is NetPlayer player) ShowPlayer(player);
        else if (peer is NetMercenary && TBL.Mercenary.Mercenary.Map_.TryGetValue(peer.tblID, out var row)) ShowMercenary(peer, row);
        else return;
        UpdateLeader();
    }

    /// <summary>Only the leader can invite.</summary>
    public void AddInviteSlot()
    {
        // With no Peer, later updates of readiness and connection return at once and leave the
        // empty place alone.
        Peer = null;
        HideConnection();
        _btnBan.Show(false);
        Show(Party.IsMeLeader() ? _goAdd : _goFree);
    }

    public void AddInviteWaitingSlot() => Show(_goInviting);

    public void SetInvite(bool enable) => _btnInvite.Interactable = enable;

    /// <summary>The leader's mark, and whether the player may send this one away.</summary>
    public void UpdateLeader()
    {
        // Hired help is never the leader, and without PartyInfo no player is either.
        var isLeader = Peer is NetPlayer player && player.CharacterUID == Party.PartyInfo?.owner_character_uid;
        _goLeader.SetActive(isLeader);
        // The id is read when the button is pressed, so it is that of whoever stands here then.
        _btnBan.Offer(Party.IsMeLeader() && !isLeader, () => Party.AskToBan(Peer!.networkSceneID.Value));
    }

    public void UpdateReady()
    {
        if (Peer is not { } peer) return;
        var place = peer.networkSceneID.Value;
        // The scene id serves as the index into PartySlots. Only a real player with is_ready false
        // is still on the way; a bot, hired help or a place without an entry counts as ready.
        var isReady = Party.PartySlots.ElementAtOrDefault(place)?.out_peers is not NetPlayer { is_ready: false, is_bot: false };
        _txtReady.SetText(isReady ? Ready : OnTheWay);
        _txtReady.Color = isReady ? Palette.Good : Palette.Quiet;
    }

    public void UpdatePlayerConnectCondition()
    {
        if (Peer is not NetPlayer player) return;
        // Clearing all signs first leaves at most one lit. Hired help has returned above, as only
        // players have a ping.
        HideConnection();
        var condition = CompanionHpGaugeWidget.ConditionOf(Party.GetPingTime(player.CharacterUID));
        // That all is well needs no telling twice, nor to who looks at something else.
        if (condition != NetPingCondition.Good) SignOf(condition).SetActive(true);
        else if (_prePing != NetPingCondition.Good && Owner.Active)
        {
            _goConnectConditionGood.SetActive(true);
            StartRoutine(HideSoon(_goConnectConditionGood));
        }
        // Kept even if the place was inactive, so a recovery missed then is not announced later.
        _prePing = condition;
    }

    protected override void OnCreated()
    {
        HideConnection();
        _btnInvite.OnClick.Set(OnTapInvite);
    }

    private void ShowPlayer(NetPlayer player)
    {
        ShowName(player.level, Markup.Plain(player.name), player.CharacterInfo.BattlePower);
        _txtMercenary.SetActive(false);
        _goEquipItemAvgLevel.SetActive(true);
        // The average is cut off, not rounded, and written with a point whatever the player's
        // language.
        _txtEquipItemAvgLevel.Text = MathEx.TruncateF2(SharedProcess.CalculateAvgEquipItemLevel(player.equipment)).ToString(CultureInfo.InvariantCulture);
        // A guild_uid of 0 means no guild, just as a missing guild_info does. The return below
        // keeps the name and emblem from being read in either case.
        var hasGuild = player.guild_info is { } guild && guild.guild_uid != 0;
        _txtGuild_name.Show(hasGuild);
        _imgGuildIcon.Show(hasGuild);
        if (!hasGuild) return;
        _txtGuild_name.Text = Markup.Plain(player.guild_info.guild_name);
        GuildManager.SetGuildEmblem(_imgGuildIcon, player.guild_info.guild_mark);
    }

    /// <summary>
    /// Switches off what ShowPlayer may have left on, since the same place can hold a player first
    /// and hired help later.
    /// </summary>
    private void ShowMercenary(NetCharacter mercenary, TBL.Mercenary.Mercenary row)
    {
        ShowName(mercenary.level, TextExtension.GetNickName(row.Name), Utility.CalculateMercenaryBattlePower(row));
        _txtMercenary.SetActive(true);
        _goEquipItemAvgLevel.SetActive(false);
        _txtGuild_name.Show(false);
        _imgGuildIcon.Show(false);
    }

    private void ShowName(int level, string name, int power)
    {
        _txtName.SetText(LevelAndName, level, name);
        // Groups the digits without decimals, so 12345 reads 12,345.
        _txtBattlePower.Text = power.ToString("n0", CultureInfo.InvariantCulture);
        UpdateReady();
    }

    private void Show(SceneObject? state)
    {
        // Switching every panel here keeps two states from showing at once; a new state must be
        // added to this list.
        foreach (var part in (SceneObject[])[_goParty, _goAdd, _goFree, _goInviting]) part.SetActive(part == state);
    }

    private void OnTapInvite()
    {
        // Without party info the lookup uses 0. An invitation needs a dungeon from the table,
        // otherwise a message says that none is chosen.
        if (TBL.DungeonTable.DungeonInfo.Map_.ContainsKey(Party.PartyInfo?.tblIDX ?? 0)) Global.UIManager.OpenUI<UIPartyInvitePopup>(false);
        else Global.UIManager.OpenMsgPopup(NoDungeonYet);
    }

    private static IEnumerator HideSoon(SceneObject sign)
    {
        yield return Wait.Seconds(1);
        sign.Show(false);
    }

    /// <summary>
    /// Values not named here fall to the good sign as well.
    /// </summary>
    private SceneObject SignOf(NetPingCondition condition) => condition switch
    {
        NetPingCondition.Warning => _goConnectConditionWarning,
        NetPingCondition.Bad => _goConnectConditionBad,
        NetPingCondition.Worst => _goConnectConditionWorst,
        _ => _goConnectConditionGood,
    };

    private void HideConnection()
    {
        // Relies on the conditions being numbered without gaps from Good to Worst, both included.
        for (var condition = NetPingCondition.Good; condition <= NetPingCondition.Worst; condition++) SignOf(condition).SetActive(false);
    }
}
