/*
 * Joins a dressed model from the wardrobe to a copy of the game's actor prefab, so that the game's
 * own modules move it. The model is hung below the actor first, then the parts module is set up
 * and last the animation module, which is given the model's Animator and event source.
 */
using System.Numerics;
using Engine;
using Game;
using Maths;
using MultiGame;

namespace Gallery.Bodies;

/// <summary>Gives bodies from the wardrobe what moves them in the game.</summary>
internal static class Cast
{
    /// <summary>Nothing when the content has no such body.</summary>
    public static ActorObject? Engage(string path, Vector3 place, float yaw)
    {
        // The model is dressed only when the template was found.
        if (Assets.Load<SceneObject>("Prefabs/Actor") is not { } template || Wardrobe.Dress(path, Vector3.Zero).Live() is not { } model) return null;
        var actor = template.Copy(place, Rotation.FromEuler(0, yaw)).GetComponent<ActorObject>()!;
        model.Transform.SetParent(actor.Transform, keepWorld: false);
        // Place and turn belong to the actor; the model adds none of its own.
        model.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);

        foreach (var renderer in model.GetComponentsInChildren<Renderer>()) renderer.Owner.EnsureComponent<MaterialEffector>();
        actor._partsModule!.SetOwner(actor);
        actor._partsModule.Initialize();
        var animation = actor._animationModule!;
        animation.checkSoundEvent = (out bool isForced) =>
        {
            // Every sound check is answered as for a player, and forced.
            isForced = true;
            return eObjectType.PLAYER;
        };
        animation.SetOwner(actor);
        animation.Init(model.GetComponent<Animator>(), model.GetComponent<ActorAnimEvent>(), "");
        animation.PathToObject();
        return actor;
    }
}
