/*
 * Checks the things that stand in a zone, a chest, a threshold and a barrel, by letting heroes act
 * on them and collecting what is pushed. Act sends a request to the field that a client is in and
 * returns only its result. Pushes come apart from these answers, so the tests attach their
 * handlers before they act and wait with Until for the lists to fill.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;

namespace Service.Tests;

public sealed class ThingTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_chest_is_opened_once_and_a_threshold_speaks_once() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        Assert.Equal(ePropState.Idle, Assert.Single(hero.Objects.OfType<NetPropObject>()).state);
        Assert.Equal(SmallWorld.Threshold, Assert.Single(hero.Objects.OfType<NetTriggerObject>()).networkSceneID.Value);

        var openedBy = new List<int>();
        var heard = new List<LDOperateBase?>();
        var found = new List<int>();
        // Something that did not come from the chest is noted as 0 and so spoils the comparison
        // with the ring. The friend collects the other pushes, which shows that they reach those
        // who stand by.
        hero.FieldPushes.OnDropReward_Callback__ += (_, from, reward, _) => found.AddRange(reward.items.Select(item => from == SmallWorld.Chest ? (int)item.item_id : 0));
        friend.FieldPushes.OnPropInteractState_Callback__ += (_, who, _, _) => openedBy.Add(who.Value);
        friend.FieldPushes.OnLevelDesignOperate_Callback__ += (operation, _) => heard.Add(operation);
        // From 12 units away the chest counts as missing, from 2 it opens. The near case must come
        // last, as it uses the chest up.
        foreach (var (distance, expected) in ((int, eSERVER_ERROR)[])[(12, eSERVER_ERROR.NO_EXIST_TARGET), (2, eSERVER_ERROR.SUCCESS)])
        {
            hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = new Vector3(distance, 0, 0) });
            Assert.Equal((distance, expected), (distance, await Act(hero, SmallWorld.Chest, eObjectActionType.PropInteract)));
        }
        // For the friend the opened chest gives the same answer as the number 4711 in the next
        // line.
        Assert.Equal(eSERVER_ERROR.NO_EXIST_TARGET, await Act(friend, SmallWorld.Chest, eObjectActionType.PropInteract));
        Assert.Equal(eSERVER_ERROR.NO_EXIST_TARGET, await Act(friend, 4711, eObjectActionType.PropInteract));
        // Both steps over the threshold succeed, yet only the first is announced, so the answer
        // alone does not tell them apart.
        for (var i = 0; i < 2; i++) Assert.Equal(eSERVER_ERROR.SUCCESS, await Act(hero, SmallWorld.Threshold, eObjectActionType.ColliderTrigger));
        await Until.True(() => openedBy.Count == 1 && heard.Count == 1 && found.Count == 1);
        Assert.Equal([SmallWorld.Ring], found);
        Assert.Equal((hero.Me.networkSceneID.Value, 7), (openedBy[0], Assert.IsType<LDOperateHudText>(heard[0])._textID));

        // The chest is open for those who come later, too.
        await friend.Enter(SmallWorld.Field);
        await friend.Enter(SmallWorld.Town);
        Assert.Empty(friend.Objects.OfType<NetPropObject>());
        // Looked at again after two more journeys, as a late second message would have come by
        // now.
        Assert.Single(heard);
    });

    /// <summary>His hands may still be busy when he changes the channel.</summary>
    [Fact]
    public void Nobody_uses_things_of_a_place_that_he_still_loads() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(SmallWorld.Town);
        // This lets him into the other channel, but he has not entered it. The place he asks for
        // is 2 units along, near enough for the chest, so distance cannot be the reason for the
        // refusal.
        var next = (await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, new Position(new Vector3(2, 0, 0), 0), 0)).outClientPrx;
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await next.RequestActionAsync(SmallWorld.Chest, eObjectActionType.PropInteract, default)).ret__);
        await hero.Enter(next);
        hero.Field.Transform(new TransformInfo { network_scene_id = hero.Me.networkSceneID, position = new Vector3(2, 0, 0) });
        // The ignored attempt has not used up the chest.
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Act(hero, SmallWorld.Chest, eObjectActionType.PropInteract));
    });

    [Fact]
    public void A_barrel_breaks_after_its_blows_and_stands_again_later() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(Arena.Zone);
        var (left, whole) = (new List<int>(), false);
        hero.FieldPushes.OnPropDamage_Callback__ += (_, _, health, _) => left.Add(health);
        // Only a barrel that appears with its full health of 2 counts as standing again.
        hero.FieldPushes.OnJoin_Callback__ += (thing, _) => whole |= thing is NetPropObject { HealthPoint.Value: 2 };
        // Three blows against a health of 2 leave 1, then 0; the third meets a broken barrel and
        // brings no push.
        for (var i = 0; i < 3; i++) hero.Field.PropDamage(hero.Me.networkSceneID, SmallWorld.Barrel);
        await Until.True(() => left.Count == 2);
        Assert.Equal([1, 0], left);
        await service.Advance(TimeSpan.FromMinutes(2));
        await Until.True(() => whole);
        // The third blow has not been reported late, nor has it hurt the new barrel.
        Assert.Equal(2, left.Count);
    });

    private static async Task<eSERVER_ERROR> Act(TestClient who, int target, eObjectActionType action) =>
        (await who.Field.RequestActionAsync(target, action, Vector3.Zero)).ret__;
}
