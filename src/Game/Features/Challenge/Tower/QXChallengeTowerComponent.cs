using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>Carries a character from one floor of the challenge tower to the next.</summary>
public partial class QXChallengeTowerComponent : QXComponent
{
    private const string spawnUpResource = "FX_Prefabs/Common/FX_Spawn_UP01", spawnDownResource = "FX_Prefabs/Common/FX_Spawn_Down01";

    private SceneObject? spawnUpEffectResource;
    private SceneObject? spawnDownEffectResource;

    public override void OnAdd()
    {
        base.OnAdd();
        spawnUpEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(spawnUpResource);
        spawnDownEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(spawnDownResource);
    }

    /// <param name="rotation">The heading in degrees.</param>
    public void Warp(Vector3 position, float rotation) => Global.StartRoutine(WarpDirect(position, rotation));

    /// <summary>Whoever is gone on the way is left alone; the camera follows again in any case.</summary>
    private IEnumerator WarpDirect(Vector3 position, float rotation)
    {
        if (Owner.Live() is not { } owner || Level.Instance.Live()?.GetGameMgr<BattleGameManager>() is not { } game) yield break;
        var camera = game.FollowCamera;
        game.ClearAllAlarmTexts();
        owner.ShowEffect(spawnUpEffectResource);
        yield return Wait.Seconds(0.25f);
        camera?.IsUpdateFollow = false;
        if (owner) ArrivalScene.Show(owner, false);
        yield return Wait.Seconds(0.25f);
        FadeInOut.current.FadeInOutWait(0.25f, 0.5f, 0.1f);
        yield return Wait.Seconds(0.5f);
        if (owner)
        {
            owner.SetPosition(position);
            owner.SetEulerAngles(owner.TF.EulerAngles with { Y = rotation });
        }
        if (game) camera?.ResetLookAt();
        yield return Wait.Seconds(0.65f);
        if (owner) owner.ShowEffect(spawnDownEffectResource);
        yield return Wait.Seconds(0.15f);
        if (owner)
        {
            ArrivalScene.Show(owner, true);
            // What the last level has left may have felled him.
            owner.SetActingAnim(owner.Battle.IsDeathState ? CharacterAnimatorHash.Corpse : CharacterAnimatorHash.Appear, 0, false);
        }
        yield return Wait.Seconds(1);
        camera?.IsUpdateFollow = true;
        if (owner) ExitProcess();
    }
}
