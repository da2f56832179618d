using DB.game.guild;
using MultiGame;
using TBL.GuildTable;

namespace Service;

/// <summary>The mine of a guild in peace: whoever belongs to it digs, and what is dug grows back slowly.</summary>
internal class Mine : Ground
{
    /// <summary>So much slower than in a war, where both sides have brought powder.</summary>
    private const int PeacefulGrowth = 10;

    public Mine(FieldChannel channel, GameService service, GuildTables owner) : base(channel, service)
    {
        Owner = owner;
        SetDeposits();
    }

    /// <summary>Whoever goes out and comes in again finds what he has dug still gone.</summary>
    public override bool GoesOn => Channel.Things.HasUsed;

    protected GuildTables Owner { get; }

    protected virtual int Growth => PeacefulGrowth;

    public override TimeSpan AbsenceOf(NetPropObject thing) => TimeSpan.FromSeconds((DepositOf(thing)?.RespawnTime ?? 60) * Growth);

    public override void Used(Fighter by, NetPropObject thing)
    {
        if (DepositOf(thing) is { } deposit) Dug(by, thing, Random.Shared.Next(deposit.MineralMin, deposit.MineralMax + 1));
    }

    protected override bool IsAtHome(FieldSession member, GuildUid guild) => guild == Owner.info.guild_uid;

    protected virtual void Dug(Fighter by, NetPropObject thing, int amount)
    {
        if (by is Hero { Session.Player.Selected: { } digger })
            Service.Do(deed => Earn(deed, Owner, digger, amount, eGuildUpdateType.MineMineralUpdate, eGuildActivitiesType.MyGuildMine));
    }

    /// <summary>What somebody carries out belongs to him, and as much to his guild; nothing to who does not belong to it any more.</summary>
    protected static void Earn(Deed deed, GuildTables guild, Character digger, int amount, eGuildUpdateType what, eGuildActivitiesType activity)
    {
        if (guild.Member(digger.Uid) == null) return;
        deed.Change(guild, what, digger.Uid);
        guild.Member(digger.Uid)!.character_mineral += amount;
        guild.info.guild_mineral += amount;
        deed.Of(digger).ServeGuild(activity);
    }

    /// <summary>Of each kind so many lie there as the grade says. They come in pairs, one in each half, so that both sides have the same.</summary>
    private void SetDeposits()
    {
        if (MineInfo.Map_.GetValueOrDefault(Math.Max((short)1, Owner.info.guild_mine_grade)) is not { } grade) return;
        foreach (var (group, quantity) in grade.LDSpawnGroupID.Zip(grade.LDSpawnRandomQuantity))
        {
            var places = Channel.GroupMembers(group);
            // The one in the middle stands first, where the number is odd.
            var single = places.Length % 2;
            var pairs = Enumerable.Range(0, places.Length / 2).ToArray();
            Random.Shared.Shuffle(pairs);
            var wanted = Math.Max(0, quantity - single) / 2;
            foreach (var pair in pairs.Skip(wanted))
            {
                Channel.Things.Hide(places[single + 2 * pair]);
                Channel.Things.Hide(places[single + 2 * pair + 1]);
            }
        }
    }

    private static DepositInfo? DepositOf(NetPropObject thing) => Array.Find(DepositInfo.Array_, deposit => deposit.PropID == thing.tblID);
}
