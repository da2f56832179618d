using System.Numerics;
using Engine;
using Game;
using MultiGame;

namespace Gallery.Bodies;

/// <summary>Gives bodies from the wardrobe what moves them in the game.</summary>
internal static class Cast
{
    /// <summary>Nothing when the content has no such body.</summary>
    public static ActorObject? Engage(string path, Vector3 place, float yaw)
    {
        var body = new SceneObject(Path.GetFileName(path));
        body.Transform.Position = place;
        body.Transform.EulerAngles = new Vector3(0, yaw, 0);
        if (Wardrobe.Dress(path, Vector3.Zero).Live() is not { } model) return null;
        model.Transform.SetParent(body.Transform, keepWorld: false);
        model.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);

        var actor = body.AddComponent<ActorObject>();
        var animation = actor._animationModule = body.AddComponent<CharacterAnimation>();
        animation.checkSoundEvent = (out bool isForced) =>
        {
            isForced = true;
            return eObjectType.PLAYER;
        };
        animation.SetOwner(actor);
        animation.Init(model.GetComponent<Animator>(), model.GetComponent<ActorAnimEvent>(), "");
        animation.PathToObject();
        return actor;
    }
}
