using System.Collections;
using System.Numerics;
using DB.game;
using Engine;
using Gallery.Widgets;
using Game;
using Game.Tests.App;
using Maths;
using MultiGame;

namespace Gallery.Bodies;

/// <summary>Characters as the game makes them: from rows of its tables, dressed in items, out of bundles.</summary>
internal static class Troupe
{
    public static readonly eCharacterClassType[] Classes =
    [
        eCharacterClassType.Varnoth, eCharacterClassType.Quenlor, eCharacterClassType.Ashvel,
        eCharacterClassType.Nimsa, eCharacterClassType.Tovira, eCharacterClassType.Kesso,
    ];

    /// <summary>Starts the managers, opens the content as after a download and reads the tables that bodies are made from.</summary>
    public static void Gather()
    {
        Client.StartManagers();
        OpenBundles();
        Client.Read<TBL.PathInfoTable.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ItemTable.Loader>();
        Client.Read<TBL.ItemEnchantEffect.Loader>();
    }

    /// <summary>A player's character in one of three outfits, each with another hair style and colours.</summary>
    /// <param name="enchant">How far the weapon is enchanted.</param>
    public static ActorObject Enter(eCharacterClassType type, int outfit, Vector3 place, float yaw = 180, int enchant = 0, bool overFrames = false)
    {
        var appearance = new CharacterAppearanceInfo(type, Equipment(type, outfit, enchant), null, Looks(type, outfit));
        return Enter((int)type, eObjectType.PLAYER, place, yaw, appearance, overFrames);
    }

    /// <summary>Anybody else, by the row of the body.</summary>
    public static ActorObject Enter(
        int pathId, eObjectType kind, Vector3 place, float yaw = 180, CharacterAppearanceInfo? appearance = null, bool overFrames = false)
    {
        var body = Global.CharacterManager.SpawnActorObject(-1, kind, eObjectLayer.Friend, pathId, appearance, "", useOptimize: true, overFrames)
            ?? throw new InvalidOperationException($"There is no body {pathId}: compile the content first.");
        body.SetPositionAndRotation(place, Rotation.FromEuler(0, yaw));
        return body;
    }

    private static List<t_equip_item> Equipment(eCharacterClassType type, int outfit, int enchant)
    {
        // Items of a class are numbered by its place: weapons 1010101 to 1010103, clothes 1010201 to 1010203.
        var first = 1_000_000 + (int)type;
        return
        [
            new t_equip_item { item_id = first + 100 + outfit, enchant_level = (short)enchant },
            new t_equip_item { item_id = first + 200 + outfit },
        ];
    }

    public static t_customizing Looks(eCharacterClassType type, int outfit)
    {
        var first = (int)type;
        var place = first / 10_000;
        return new t_customizing
        {
            hair = first + 10 + outfit,
            hair_color = first + 201 + (place * 3 + outfit * 2) % 8,
            skin_color = first + 101 + (place + outfit * 2) % 5,
            head_blend_shape_weight = [.. Enumerable.Range(0, 8).Select(slider => 50 + 35 * ((slider + outfit) % 3 - 1))],
        };
    }

    /// <summary>Lets what comes in bundles be found, as after a download.</summary>
    public static void OpenBundles()
    {
        using var server = BundleServer.Of(Options.Content);
        Run(Global.AssetBundleManager.DownloadAssetbundleInfo(server.Address + "/resources", $"{server.Address}/{Options.Language.ToLowerInvariant()}", Check, true));
        Run(Global.AssetBundleManager.LoadResourceAssetbundle(Check));

        static void Run(IEnumerator steps)
        {
            var routine = Global.StartRoutine(steps)!;
            while (!routine.Done) Host.Current.Tick();
        }

        static void Check(bool success, string message)
        {
            if (!success) throw new InvalidOperationException(message);
        }
    }
}
