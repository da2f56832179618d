/*
 * Levels, enchants, equips and locks guardians and buys room for them, then compares the answers
 * with the records the player holds. Each test hands its body to Play, which starts a service on a
 * temporary folder and begins one player there. Find creates guardians through a cheat, and Known
 * looks a guardian up again in the current records, so it has to be called anew after a request.
 * The tests end with AssertMirrored, once the requests are done.
 */
using DB.game;
using MultiGame;
using Service.Tests.Forge;
using TBL.Guardian;

namespace Service.Tests.Guardian;

/// <summary>With the shipped rows: 301 is common and learns one skill, 303 is rare and learns two.</summary>
public sealed class RaisingTests : IDisposable
{
    private const int Common = 301, OtherCommon = 311, Rare = 303;

    /// <summary>
    /// xUnit makes a new instance for each test, so no test sees the data of another.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Others_bring_their_experience_for_gold() => Play(async player =>
    {
        await player.GetMoney(100_000);
        var (one, others) = (await Find(player, Common), new List<GuardianUid>());
        for (var i = 0; i < 4; i++) others.Add(await Find(player, OtherCommon));
        // These have to be read before the request: the others are gone afterwards, and Known
        // would find no row for them.
        var (gold, level, brought) = (player.Gold, Known(player, one).tblBaseGrowth!, others.Sum(uid => Known(player, uid).tblBaseGrowth!.GiveExp));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianLevelUp(one, others)).ret__);
        var grown = Known(player, one);
        // Four others cost four times the gold of the level held at the start, even if levels are
        // gained on the way.
        Assert.Equal((brought, gold - 4 * level.RequireGold), (grown.accumulatedExp, player.Gold));
        // The last row whose MinExp is reached gives the level, which relies on the rows of one
        // growth type standing in rising order.
        Assert.Equal(BaseGrowth.Array_.Last(row => row.GrowthTypeID == level.GrowthTypeID && row.MinExp <= brought).Level, grown.level);
        Assert.Equal(one, Assert.Single(player.Records.guardianList).guardian_uid);
        await player.AssertMirrored();
    });

    [Fact]
    public void Each_of_the_same_grade_teaches_a_level() => Play(async player =>
    {
        await player.GetMoney(100_000);
        var (one, teachers, stranger) = (await Find(player, Rare), new List<GuardianUid>(), await Find(player, Common));
        for (var i = 0; i < 3; i++) teachers.Add(await Find(player, Rare));
        var (gold, price) = (player.Gold, Known(player, one).tblBaseGrowth!.EnchantRequireGold);
        Assert.Equal(eSERVER_ERROR.FAILURE, (await player.Field.GuardianEnchant(one, [stranger])).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianEnchant(one, teachers)).ret__);
        // Three teachers give three levels in sum, however they fall on the two skills. Left are
        // the pupil and the stranger, whose refusal has cost nothing.
        Assert.Equal((3, 2, gold - 3 * price), (Known(player, one).passive_level.Sum(static level => level), player.Records.guardianList.Count, player.Gold));
        await player.AssertMirrored();
    });

    [Fact]
    public void Nobody_joins_who_is_needed_elsewhere() => Play(async player =>
    {
        await player.GetMoney(100_000);
        var (one, companion, locked, free) = (await Find(player, Common), await Find(player, Common), await Find(player, Common), await Find(player, Common));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianChange(companion)).ret__);
        Assert.Equal(companion, player.Records.guardianInfo.equip_guardian_uid);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianLock(locked, true)).ret__);
        // In turn: nobody, the guardian itself, the equipped one, the locked one, the same one
        // twice, and a good one beside an empty uid. One bad entry refuses the whole list, so all
        // four are still there at the end.
        foreach (var others in (List<GuardianUid>[])[[], [one], [companion], [locked], [free, free], [free, default]])
            Assert.Equal(eSERVER_ERROR.FAILURE, (await player.Field.GuardianLevelUp(one, others)).ret__);
        Assert.Equal(4, player.Records.guardianList.Count);
        await player.AssertMirrored();
    });

    [Fact]
    public void Room_is_bought_up_to_a_step() => Play(async player =>
    {
        Assert.Equal(eSERVER_ERROR.COST_SHORTAGE_BONUS_CASH, (await player.Field.GuardianInventoryBuy(2)).ret__);
        await player.GetMoney(0, pearls: 500);
        var pearls = player.Records.GetCostType(eCostType.BonusCash);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianInventoryBuy(2)).ret__);
        // The step is already reached, so asking again changes nothing and costs nothing.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await player.Field.GuardianInventoryBuy(2)).ret__);
        // Going straight to step 2 pays for steps 1 and 2 together.
        Assert.Equal(pearls - GuardianInventory.Array_[1].UseCostValue - GuardianInventory.Array_[2].UseCostValue, player.Records.GetCostType(eCostType.BonusCash));
        // The length is one past the last index, so there is no row for this step.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianInventoryBuy(GuardianInventory.Array_.Length)).ret__);
        await player.AssertMirrored();
    });

    private void Play(Func<Smith, Task> play) => DispatchLoop.Run(async () =>
    {
        using var service = Smith.Start(_data);
        using var player = await Smith.Begin(service);
        await play(player);
    });

    private static async Task<GuardianUid> Find(Smith player, int kind)
    {
        // The guardian is recognised as the only uid that was not there before, and Single fails
        // if none or several are new.
        var before = player.Records.guardianList.Select(static guardian => guardian.guardian_uid).ToHashSet();
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.CheatAsync(eCheatType.GuardianCreate, $"{kind}")).ret__);
        return player.Records.guardianList.Single(guardian => !before.Contains(guardian.guardian_uid)).guardian_uid;
    }

    private static t_guardian Known(Smith player, GuardianUid uid) => player.Records.guardianList.Find(guardian => guardian.guardian_uid == uid)!;
}
