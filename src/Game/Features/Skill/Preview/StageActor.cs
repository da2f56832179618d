using MultiGame;
using TBL.PathInfoTable;

namespace Game;

/// <summary>Bodies that move as in the world, but on a stage that no server knows.</summary>
internal static class StageActor
{
    public static ActorObject? Enter(int path, eObjectType type, CharacterAppearanceInfo? look, Transform place, bool partsLoadAsync = true)
    {
        var controller = CharacterPath.Map_.GetValueOrDefault(path)?.InGameControllerPath;
        var actor = Global.CharacterManager.SpawnActorObject(-1, type, eObjectLayer.UIModel, path, look, controller, useOptimize: false, partsLoadAsync);
        if (actor == null) return null;
        actor.Transform.SetParent(place, keepWorld: false);
        Return(actor);
        actor._animationModule.HasAuthority = true;
        return actor;
    }

    /// <summary>Movements carry a body away from its place.</summary>
    public static void Return(ActorObject actor)
    {
        actor.Transform.LocalPosition = default;
        actor.Transform.LocalRotation = System.Numerics.Quaternion.Identity;
    }
}
