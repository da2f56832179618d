/*
 * Builds guardian models in two steps. The overload that takes a table row loads the template,
 * gets an instance from the recycler and prepares its sounds and animator; the two overloads that
 * take an id call it, then place and initialise what it returns. One of these serves a character
 * in the world, the other a screen's stage without an owner. A missing row, path or instance gives
 * null, so callers must check the result.
 */
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Makes the models of guardians.</summary>
public static partial class GuardianCreateHelper
{
    /// <summary>From here it flies to its place.</summary>
    private static readonly Vector3 s_arrival = new(0, 2, -1);

    /// <summary>The guardian of a character; none when there is no such guardian.</summary>
    public static Guardian? CreateGuardian(ActorObject? owner, eCharacterClassType classType, int id, int level, byte[]? enchantLevels, eObjectLayer layer)
    {
        // The owner is checked first, so that no instance is fetched for nobody. An unknown id
        // becomes a null row, which the row overload answers with null.
        if (owner == null || CreateGuardian(GuardianRow.Map_.GetValueOrDefault(id), null, layer) is not { } guardian) return null;
        // The height also sets the fallback place beside the body. For Varnoth, 2.2 gives (0.5,
        // 1.7, -0.4), used only when the owner has no live transformGuardian.
        var (radius, height) = SizeOf(classType);
        guardian.Init(owner, id, level, enchantLevels, height, radius, PlaceBeside(owner, height), layer);
        // The offset turns with the owner: beside an unrotated owner at (10, 0, 5) the guardian
        // starts at (10, 2, 4).
        guardian.Transform.SetPositionAndRotation(owner.TF.Position + Vector3.Transform(s_arrival, owner.TF.WorldRotation), owner.TF.WorldRotation);
        guardian.Transform.LocalScale = Vector3.One;
        return guardian;
    }

    /// <summary>A guardian by itself, for a screen's stage.</summary>
    public static Guardian? CreateGuardian(int id, int level, byte[]? enchantLevels, Transform? parent, eObjectLayer layer)
    {
        if (GuardianRow.Map_.GetValueOrDefault(id) is not { } row || CreateGuardian(row, parent, layer) is not { } guardian) return null;
        guardian.Transform.SetLocal(new Vector3(row.UIPositionX, row.UIPositionY, row.UIPositionZ), Quaternion.Identity, new Vector3(row.UIScale));
        guardian.Init(null, id, level, enchantLevels, 2, 0.5f, Vector3.Zero, layer);
        return guardian;
    }

    /// <summary>The model alone.</summary>
    public static Guardian? CreateGuardian(GuardianRow? tblGuardian, Transform? parent, eObjectLayer layer)
    {
        if (tblGuardian is null || !CharacterPath.Map_.TryGetValue(tblGuardian.ResourcePathID, out var path)) return null;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path.Path);
        if (Global.RecycleManager.GetInstance(template, parent, activate: true) is not { } model) return null;
        model._type = RecycleObjectType.SceneObjectInstance;
        if (model.GO.GetComponentInChildren<QXActorAnimEvent>() is { } events)
        {
            events.Refresh();
            events.checkSoundEvent = CheckSoundEvent;
        }
        var guardian = model.GO.EnsureComponent<Guardian>();
        // Passes true for the UIModel layer and false for other layers.
        guardian.SetAnimatorOptimize(layer == eObjectLayer.UIModel);
        return guardian;
    }

    /// <summary>Guardians are heard like players, however much else sounds.</summary>
    public static eObjectType CheckSoundEvent(out bool isForceExcute)
    {
        isForceExcute = true;
        return eObjectType.PLAYER;
    }

    private static (float Radius, float Height) SizeOf(eCharacterClassType type) => type switch
    {
        eCharacterClassType.Varnoth => (0.7f, 2.2f),
        eCharacterClassType.Ashvel or eCharacterClassType.Kesso => (0.5f, 1.9f),
        eCharacterClassType.Nimsa => (0.5f, 1.5f),
        _ => (0.5f, 2),
    };

    /// <summary>The body's own place for it, which does not move with the bones.</summary>
    private static Vector3 PlaceBeside(ActorObject owner, float height) =>
        owner.transformGuardian.Live() is { } place ? owner.TF.ToLocal(place.Position) : new Vector3(0.5f, height - 0.5f, -0.4f);
}
