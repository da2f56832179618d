/*
 * Builds the descriptions of players, monsters and persons that a test hands to the game as if a
 * channel had sent them. Each public method sets what its kind needs and passes the peer to Fill,
 * which adds the scene number, the place and the starting values. The counter lives in the
 * instance, so numbers are unique only among peers from the same one.
 */
using System.Numerics;
using DB.game;
using Maths;
using MultiGame;
using Shared;

namespace Game.Tests.World.Commanders;

/// <summary>Characters as a channel would announce them, with numbers of their own.</summary>
/// <param name="lastId">Numbers up to this one are taken.</param>
internal sealed class Newcomers(int lastId = 0)
{
    private int _lastId = lastId;

    public NetPlayer PlayerOf(eCharacterClassType type, Vector3 place = default, float yaw = 0, int outfit = 1)
    {
        // Items and looks of a class are numbered by its place.
        var first = (int)type;
        // With a class value of 0 and outfit 1 the hair is 11 and the items are 1000101 and
        // 1000201. CharacterUID depends on the class alone, so two players of one class share it
        // and differ only by their scene number.
        return Fill(new NetPlayer
        {
            type = eObjectType.PLAYER,
            name = type.ToString(),
            CharacterUID = (ulong)first + 1,
            CharacterInfo = new CharacterInfo(),
            GuardianInfo = new GuardianInfo(),
            GuardianLastActiveInfo = new GuardianLastActiveInfo(),
            GuardianCoolTimeInfoList = [],
            customizing = new t_customizing
            {
                hair = first + 10 + outfit,
                hair_color = first + 201 + outfit,
                skin_color = first + 101 + outfit,
                head_blend_shape_weight = [.. Enumerable.Repeat(50, 8)],
            },
            equipment = [new t_equip_item { item_id = 1_000_100 + first + outfit }, new t_equip_item { item_id = 1_000_200 + first + outfit }],
            costumeEquipment = [],
        }, first, place, yaw);
    }

    public NetMonster MonsterOf(int row, Vector3 place = default, float yaw = 0) =>
        Fill(new NetMonster { type = eObjectType.MONSTER, SpawnPosition = place }, row, place, yaw);

    public NetNPC PersonOf(int row, Vector3 place = default, float yaw = 0) =>
        Fill(new NetNPC { type = eObjectType.NPC }, row, place, yaw);

    private T Fill<T>(T peer, int row, Vector3 place, float yaw) where T : NetCharacter
    {
        // Raised before use, so the first number is one above lastId, which is 1 by default.
        peer.networkSceneID = ++_lastId;
        (peer.tblID, peer.position, peer.radY) = (row, place, yaw * Rotation.Radians);
        (peer.state, peer.level, peer.authority_network_scene_id) = (CharacterState.Idle, 1, -1);
        // Everybody enters with full health.
        peer.HealthPoint = peer.MaxHealthPoint = 100;
        peer.anim_state = CharacterAnimatorHash.Idle;
        return peer;
    }
}
