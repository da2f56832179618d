/*
 * Checks, one push at a time, that a message from the server changes the right character, mailbox,
 * chat or popup. The table s_pushes holds the cases; the theory passes their names, and each gets
 * a fresh instance whose constructor builds the starting state. The test looks, pushes, looks
 * again and compares both views as text, with no frame between, so the effect has to be there at
 * once. A new case needs an entry in the table and, where it relies on one, a start value in the
 * constructor.
 */
using System.Numerics;
using DB.game;
using DB.game.mail;
using DB.game.pc.shared;
using Engine.Text;
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game.Tests.Net;

/// <summary>
/// What a server tells reaches whom it concerns. A case raises a push on the servant that the scene itself listens to, and shows what it has
/// changed: "before > after".
/// </summary>
public sealed class PushTests : ChannelHost
{
    private const int FriendId = 2, MonsterId = 3, Mail = 7, OtherMail = 8;

    /// <summary>
    /// Look and Push take the test as a parameter because the table is static and the characters
    /// belong to an instance. Change joins both looks: a friend at 60 who is healed to 80 reads "60
    /// &gt; 80". The healer 99 exists nowhere, yet the heal must count. A mail pushed with false
    /// joins the box, "7 &gt; 7 8"; with true it replaces it, "7 &gt; 8".
    /// </summary>
    private static readonly Dictionary<string, (string Change, Func<PushTests, object?> Look, Action<PushTests> Push)> s_pushes = new()
    {
        ["a heal"] = ("60 > 80", test => test._friend.Battle.HealthPoint, _ => Field.CharacterHeal_Callback__!(FriendId, OwnId, eHealType.Potion, 0, 20, 80, default)),
        ["a heal by who is gone"] = ("60 > 70", test => test._friend.Battle.HealthPoint, _ => Field.CharacterHeal_Callback__!(FriendId, 99, eHealType.Potion, 0, 10, 70, default)),
        ["the most health"] = ("100 > 250", test => test._friend.Battle.MaxHealthPoint, _ => Field.OnCharacterMaxHP_Callback__!(FriendId, 250, default)),
        ["a shield"] = ("(0, 0) > (3, 5)", test => (test._monster.Battle.ShieldPoint, test._monster.Battle.MaxShieldPoint),
            _ => Field.OnUpdateShield_Callback__!(MonsterId, new ShieldInfo { Shield = 3, MaxShield = 5 }, default)),
        ["rage"] = ("0 > 40", test => test._friend.Battle.RpCurPoint, _ => Field.UpdateRagePoint_Callback__!(FriendId, 40, default)),
        ["battle power"] = ("0 > 1234", test => test._friend.NetInfo!.CharacterInfo.BattlePower, _ => Field.OnUpdateBattlePower_Callback__!(FriendId, 1234, default)),
        ["a title"] = ("0 > 12", test => test._friend.NetInfo!.CharacterInfo.TitleID, _ => Field.OnUpdateChangeTitle_Callback__!(FriendId, 12, default)),
        ["a guild"] = (" > Lamplighters", test => test._friend.NetInfo!.guild_info.guild_name,
            _ => Field.OnUpdateGuildInfo_Callback__!(FriendId, new CharacterGuildInfo { guild_name = "Lamplighters" }, default)),
        ["a death"] = ("none > 3 by 1", test => test._death, _ => Field.CharacterDeath_Callback__!(MonsterId, OwnId, default)),
        ["several deaths"] = ("none > 3 by 2", test => test._death, _ => Field.CharacterDeathList_Callback__!([FriendId, MonsterId], FriendId, default)),
        ["who leaves"] = ("True > False", test => test.Network.GetPeer(MonsterId) is not null, _ => Field.OnLeave_Callback__!(MonsterId, true, default)),
        ["a monster that appears"] = ("none > 2600000", _ => Message, _ => Field.OnMonsterSpawnBroadCast_Callback__!(5, MonsterId, false, default)),
        ["a monster that returns"] = ("none > 2600100", _ => Message, _ => Field.OnMonsterSpawnBroadCast_Callback__!(5, MonsterId, true, default)),
        ["a monster of which nobody speaks"] = ("none > none", _ => Message, _ => Field.OnMonsterSpawnBroadCast_Callback__!(6, MonsterId, false, default)),
        ["words in the channel"] = ("0 > 1", _ => Global.ChatManager.MessagesOf(eChatType.Local).Count,
            _ => Field.OnChat_Callback__!(eChatType.Local, 0, 9, "Tobb", eCharacterClassType.Kesso, 1, "Ahoy", default)),
        ["a new mail"] = ("7 > 7 8", _ => Mails, _ => Lobby.UpdateMailTables_Callback__!(false, MailOf(OtherMail), default)),
        ["a new mailbox"] = ("7 > 8", _ => Mails, _ => Lobby.UpdateMailTables_Callback__!(true, MailOf(OtherMail), default)),
        ["the first mailbox"] = ("7 > 8", _ => Mails, _ => Lobby.InitMailTables_Callback__!(MailOf(OtherMail), default)),
    };

    private readonly Player _friend;
    private readonly Monster _monster;
    /// <summary>
    /// Written by the listener set in the constructor. It keeps the last death told, so the list of
    /// 2 and 3 killed by 2 reads "3 by 2".
    /// </summary>
    private string _death = "none";

    public PushTests()
        : base(ShippedContent)
    {
        // Monster 5 is to be announced and 6 is not, which is why the same push shows a message
        // for one and "none" for the other.
        Rows.Set<MonsterRow>("Monster_ID=5 MonsterDropBroadcast=true", "Monster_ID=6");
        // The guild name starts as an empty text, which is the nothing before " > Lamplighters".
        _friend = Add<Player>(FriendId, new NetPlayer { CharacterInfo = new CharacterInfo(), guild_info = new CharacterGuildInfo { guild_name = "" } });
        (_friend.Battle.MaxHealthPointSync, _friend.Battle.MaxHealthPoint, _friend.Battle.HealthPoint) = (true, 100, 60);
        _friend.Battle.SetOwner(_friend);
        _friend.Stat.RpMaxPoint = 100;
        _monster = Add<Monster>(MonsterId, new NetMonster());
        // The case of who leaves needs a peer that the network knows, or it would read False
        // before the push already.
        Network.UpdatePeerInfo(_monster._peerInfo!);
        // The box starts with mail 7, so the mail cases can tell adding from replacing.
        Global.DataManager.SetMailTables(MailOf(Mail));
        Global.EventTriggerManager.AddListener(told => _death = $"{told[0]} by {told[1]}", QXEventTriggerType.CharacterDeathMessage);
    }

    public static TheoryData<string> Pushes => [.. s_pushes.Keys];

    /// <summary>
    /// Reads the first text under the popup that is open, or "none" without one.
    /// </summary>
    private static string Message => Scenes.FindComponent<UIMsgPopupBase>() is { } popup ? popup.Owner.GetComponentsInChildren<RichText>()[0].Text : "none";

    /// <summary>
    /// Sorted, so the order in which the mails are stored does not matter.
    /// </summary>
    private static string Mails => string.Join(' ', Global.DataManager.MailTable.mail_list.Select(mail => mail.mail_uid).Order());

    [Theory]
    [MemberData(nameof(Pushes))]
    public void APushChangesWhatItTellsOf(string name)
    {
        var (change, look, push) = s_pushes[name];
        var before = look(this);
        push(this);
        Assert.Equal(change, FormattableString.Invariant($"{before} > {look(this)}"));
        // An exception in a handler may end up in the log and not here, so a correct change alone
        // is not enough.
        Assert.DoesNotContain(Logged, line => line.Kind == LogKind.Exception);
    }

    private static MailTables MailOf(MailUid uid)
    {
        var tables = MailTables.Create();
        tables.mail_list.Add(new t_mail { mail_uid = uid, eflag = ZozivuVIR.eDirtyFlag.INSERT });
        return tables;
    }
}
