namespace Game;

/// <summary>Sets down an attack that lives on: a whirl, a wave that runs ahead.</summary>
public sealed partial class CycleObjectLauncher : AttackCollider
{
    public override void Activate()
    {
        base.Activate();
        if (CurrentAttack is not { Info._tblCycleHit: { } row } || OwnerCharacter == null) return;
        if (OwnerCharacter.IsPlayer() && !GetApplyCollider()) return;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(row.EffectResourcePath);
        var placed = Global.RecycleManager.GetInstance(template, OwnerCharacter.TF.Position, OwnerCharacter.TF.WorldRotation, null, activate: true);
        placed.Live()?.GetComponent<CycleHitObject>()?.PlayCycleHit(CurrentAttack, OwnerCharacter);
    }
}
