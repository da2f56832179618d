/*
 * Tests the guardian that accompanies a character: using its active skill, the end and cooling of
 * that skill, and exchanging the guardian while the skill runs. Play starts the service, signs in
 * a character and collects the change types pushed to its client, then hands all three to the
 * test. TakeAlong creates a guardian and makes it the companion, which has to come before Use can
 * succeed.
 */
using MultiGame;
using Service.Tests.Forge;
using TBL.Guardian;

namespace Service.Tests.Guardian;

/// <summary>What the guardian at a character's side does for it, and what the channel hears of it.</summary>
public sealed class CompanionTests : IDisposable
{
    private const int Legend = 445, Other = 301;

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Its_skill_ends_and_has_to_cool() => Play(async (service, player, changes) =>
    {
        // Read from the loaded tables, so the test follows the content; Play has loaded them
        // through Smith.Start by now.
        var skill = Active.Map_[TBL.Guardian.Guardian.Map_[Legend].ActiveID];
        var cooling = TimeSpan.FromSeconds(ActiveCoolTimeGroup.Map_[skill.CoolTimeGroupID].CoolTime);
        // Nobody is at the character's side yet.
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Use(player));
        await TakeAlong(player, Legend);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Use(player));
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Use(player));
        Assert.DoesNotContain(eGuardianNetPlayerChangeType.EndActive, changes);
        await player.AssertMirrored();

        var lasts = TimeSpan.FromSeconds(skill.DurationTime);
        await service.Advance(lasts);
        await Until.True(() => changes.Contains(eGuardianNetPlayerChangeType.EndActive));
        Assert.NotEqual(eSERVER_ERROR.SUCCESS, await Use(player));
        // Cooling counts from the use, not from the end of the skill. With a duration of 10
        // seconds and a cooling of 60, the clock goes on by 10 and then by 50.
        await service.Advance(cooling - lasts);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Use(player));
    });

    [Fact]
    public void Who_is_exchanged_takes_its_help_along() => Play(async (_, player, changes) =>
    {
        await TakeAlong(player, Legend);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Use(player));
        // Drops what the first guardian and its skill have caused, so that the count below is of
        // the exchange alone.
        changes.Clear();
        await TakeAlong(player, Other);
        await Until.True(() => changes.Count == 2);
        // The order matters: the old guardian's skill ends before the new one is announced.
        Assert.Equal([eGuardianNetPlayerChangeType.EndActive, eGuardianNetPlayerChangeType.GuardianChange], changes);
        // Of all guardians, this one stands beside the character where one chooses it.
        Assert.Equal(Other, Assert.Single((await player.Client.Lobby.GetCharacterListAsync()).out_character_list.guardianList).id);
    });

    private void Play(Func<ServiceProcess, Smith, List<eGuardianNetPlayerChangeType>, Task> play) => DispatchLoop.Run(async () =>
    {
        using var service = Smith.Start(_data);
        using var player = await Smith.Begin(service);
        var changes = new List<eGuardianNetPlayerChangeType>();
        // Subscribed before the test body runs, so that no change it causes is missed.
        player.Client.FieldPushes.OnGuardianNetPlayerChange_Callback__ += (_, change, _, _, _) => changes.Add(change);
        await play(service, player, changes);
    });

    private static async Task<eSERVER_ERROR> Use(Smith player) => (await player.Field.GuardianUseActive()).ret__;

    private static async Task TakeAlong(Smith player, int kind)
    {
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.CheatAsync(eCheatType.GuardianCreate, $"{kind}")).ret__);
        // Finds the first guardian of that kind, so a test should take each kind along once.
        var uid = player.Records.guardianList.Find(guardian => guardian.id == kind)!.guardian_uid;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await player.Field.GuardianChange(uid)).ret__);
    }
}
