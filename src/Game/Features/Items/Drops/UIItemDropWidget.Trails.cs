using System.Numerics;

namespace Game;

// What a monster leaves falls beside it, glitters for a moment and flies to the player.
public partial class UIItemDropWidget
{
    /// <summary>More would not be told apart.</summary>
    private const int MostSeen = 5;
    private const float Width = 0.9f;

    /// <summary>What lies on the ground.</summary>
    [Authored] private SceneObject? dropEffectObj;
    [Authored] private SceneObject? ItemTrailEffectObj;
    [Authored] private SceneObject? goldTrailEffectObj;

    /// <summary>Gold comes to the player from whoever left it.</summary>
    public void SetGoldTrailEffect(int network_scene_id)
    {
        if (Global.ObjectManager.FindByNID<Commander>(network_scene_id).Live() is { } from && from != OwnPlayer.Current) OnGoldTrailEffect(from.Transform.Position);
    }

    public void OnGoldTrailEffect(Vector3 position) => SendToPlayer(goldTrailEffectObj, position);

    /// <summary>What lay on the ground sets out for the player.</summary>
    public void OnItemDropEffectEnd(RecycleObject dropped)
    {
        dropped.OnDestroyCallback -= OnItemDropEffectEnd;
        if (this && !Global.DestroyRecycleObjectImmediately) OnITemTrailEffect(dropped.Transform.Position);
    }

    public void OnITemTrailEffect(Vector3 position) => SendToPlayer(ItemTrailEffectObj, position);

    private static void SendToPlayer(SceneObject? trail, Vector3 position)
    {
        if (OwnPlayer.Current is not { } player) return;
        Global.RecycleManager.GetInstance(trail, position, Quaternion.Identity, null, true)?.GetComponent<HomingDisplacement>()?.Init(player.Transform);
    }

    /// <summary>What the player got by himself does not fall.</summary>
    private void ShowWhereFrom(int sceneId, int count)
    {
        if (Global.ObjectManager.FindByNID<Commander>(sceneId).Live() is not { } from)
        {
            Log.Info($"commander is null : {sceneId}");
            return;
        }
        if (from == OwnPlayer.Current) return;
        for (var i = 0; i < Math.Min(count, MostSeen); i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + Dice.Value()) / Math.Min(count, MostSeen));
            var place = from.Transform.Position + new Vector3(cos, 0, sin) * Width;
            if (Global.RecycleManager.GetInstance(dropEffectObj, place, Quaternion.Identity, null, true) is { } dropped) dropped.OnDestroyCallback += OnItemDropEffectEnd;
        }
    }

    private void PreloadTrails()
    {
        Global.RecycleManager.Preload(dropEffectObj);
        Global.RecycleManager.Preload(ItemTrailEffectObj);
        Global.RecycleManager.Preload(goldTrailEffectObj);
    }
}
