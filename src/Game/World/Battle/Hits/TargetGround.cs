/*
 * Works in two steps. SetTargetGround or SetTargetCharacter stores the targets, loads the two
 * prefabs that the attack's row names and shows the warnings; Activate later clears the warnings
 * and sets down a pooled TargetGroundCollider for each target. The owner must be set before the
 * targets, because the row is found through his battle. CallOff takes back the warnings, and
 * Deactivate ends the colliders.
 */
using System.Numerics;
using TBL.Skill;
using EffectRow = TBL.EffectInfoTable.EffectInfo;

namespace Game;

/// <summary>Strikes chosen places or characters from afar: shows what is coming there, and then sets down what hits.</summary>
public sealed partial class TargetGround : AttackCollider
{
    private static readonly Vector3 s_aboveGround = new(0, 0.2f, 0);

    /// <summary>
    /// Use is the UseCount at the moment of showing: stored as 4 and found as 5, the effect has
    /// been given out again and is left alone.
    /// </summary>
    private readonly List<(RecycleObject Effect, int Use)> startEffectList = [];
    private readonly List<(TargetGroundCollider Collider, RecycleObject Pooled)> colliderList = [];
    private Action<RecycleObject>? _onDestroyCollider;
    private SceneObject? startEffectPrefab;
    private SceneObject? applyColliderPrefab;

    public List<Commander> SkillMultiTargetCharacter { get; } = [];

    public List<Vector3> SkillMultiTargetPosition { get; } = [];

    public Skill? CurrentSkill { get; private set; }

    public void SetTargetGround(Skill skill, List<Vector3>? positions) => SetTargets(skill, positions, null);

    public void SetTargetCharacter(Skill skill, List<Commander>? characters) => SetTargets(skill, null, characters);

    /// <summary>What was on its way does not come.</summary>
    public void CallOff() => ClearStartEffects();

    public override void Activate()
    {
        ClearStartEffects();
        ClearColliders();
        base.Activate();
        // Only a player's blow depends on GetApplyCollider here; for other owners the prefab is
        // enough.
        if (OwnerCharacter == null || applyColliderPrefab == null || OwnerCharacter.IsPlayer() && !GetApplyCollider()) return;
        foreach (var place in SkillMultiTargetPosition) Strike(OwnerCharacter, place);
        // Characters are struck where they stand now, not where they stood when the warning began.
        // Those that are gone by then are passed over.
        foreach (var target in SkillMultiTargetCharacter)
            if (target) Strike(OwnerCharacter, target.TF.Position);
    }

    /// <summary>What it has set down hits in the moment of the blow alone, but is seen until its own time is over.</summary>
    public override void Deactivate()
    {
        base.Deactivate();
        ClearColliders();
    }

    private void SetTargets(Skill skill, List<Vector3>? positions, List<Commander>? characters)
    {
        CurrentSkill = skill;
        // A missing owner, attack or row of the attack leads to the id 0. When no row is found for
        // the id, both prefabs become null, so no warning is shown and Activate sets nothing down.
        var row = TargetHit.Map_.GetValueOrDefault(OwnerCharacter.Live()?.Battle.AttackOf(skill)?.Info._tblAttack?.hitTypeID ?? 0);
        SkillMultiTargetPosition.Clear();
        SkillMultiTargetCharacter.Clear();
        SkillMultiTargetPosition.AddRange(positions ?? []);
        SkillMultiTargetCharacter.AddRange(characters ?? []);
        startEffectPrefab = Load(row is null ? null : EffectRow.Map_.GetValueOrDefault(row.ApplyStartEffect)?.effectResourcePath);
        applyColliderPrefab = Load(row?.ApplyCollider);
        if (startEffectPrefab && GetApplyCollider()) ShowWhatComes(startEffectPrefab);
    }

    private void ShowWhatComes(SceneObject effect)
    {
        foreach (var place in SkillMultiTargetPosition) Show(place, null);
        // The warning of a character is given his transform to follow; that of a place stays where
        // it is.
        foreach (var target in SkillMultiTargetCharacter)
            if (target) Show(target.TF.Position, target.TF);

        void Show(Vector3 place, Transform? follows)
        {
            if (Global.RecycleManager.GetInstance(effect, place + s_aboveGround, Quaternion.Identity, follows, activate: true) is { } shown)
                startEffectList.Add((shown, shown.UseCount));
        }
    }

    private void Strike(Commander owner, Vector3 place)
    {
        if (Global.RecycleManager.GetInstance(applyColliderPrefab, place, Quaternion.Identity, null, activate: true) is not { } pooled) return;
        if (pooled.GetComponent<TargetGroundCollider>() is not { } collider)
        {
            pooled.Destroy(isImmediately: true);
            return;
        }
        // Without authority the object is only seen. With it, SetTargetGroundCollider searches the
        // column and hits at once, so owner and Initialize come before it. The pair is kept so
        // that Deactivate can end the collider.
        if (owner.Stat.HasAuthority)
        {
            collider.OwnerCharacter = owner;
            collider.Initialize();
            collider.SetTargetGroundCollider(owner, CurrentAttack);
            collider.Activate();
            colliderList.Add((collider, pooled));
        }
        pooled.OnDestroyCallback = _onDestroyCollider ??= OnDestroyCollider;
    }

    /// <summary>
    /// An object that ends by itself must leave the list, or a later ClearColliders would
    /// deactivate a collider that the pool may have given out again.
    /// </summary>
    private void OnDestroyCollider(RecycleObject pooled) => colliderList.RemoveAll(pair => ReferenceEquals(pair.Pooled, pooled));

    /// <summary>One whose own time has ended may be somebody else's by now.</summary>
    private void ClearStartEffects()
    {
        foreach (var (effect, use) in startEffectList)
            if (effect && effect.UseCount == use) effect.Destroy(isImmediately: false);
        startEffectList.Clear();
    }

    private void ClearColliders()
    {
        foreach (var (collider, _) in colliderList)
            if (collider) collider.Deactivate();
        colliderList.Clear();
    }

    private static SceneObject? Load(string? path)
    {
        // Rows may leave a path empty; the null is then tested before anything is shown or struck.
        if (string.IsNullOrEmpty(path)) return null;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path);
        Global.RecycleManager.Preload(template);
        return template;
    }
}
