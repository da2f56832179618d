/*
 * Shows and sounds the visible side of hits from table rows: the ordinary hit, the extra effect of
 * a special hit, the weapon's addition to a critical one, and parts breaking off. HitEffect runs
 * on the attacker and looks the target up by its network id, whereas SpecialHitEffect and
 * WeaponHitEffect play at this character's own place. These three do nothing in power saving mode.
 * Missing rows or empty paths leave out the effect or sound concerned. For an ordinary hit,
 * MaterialOf and FindHitSound turn the two materials into a sound.
 */
using System.Numerics;
using DB;
using MultiGame;
using TBL.Buff;
using TBL.HitSoundCombination;
using TBL.ItemTable;
using TBL.PathInfoTable;
using EffectRow = TBL.EffectInfoTable.EffectInfo;

namespace Game;

// What a hit looks and sounds like.
public partial class CharacterBattle
{
    private const string partsBreakEffectPath = "FX_Itemdrop001_PS";

    /// <summary>Flashes as after a hit.</summary>
    public void ActivateDamageEffect() => Part?.ActivateDamageEffect();

    /// <summary>Shows and sounds a hit of this character on another one.</summary>
    public void HitEffect(int AttackID, Vector3 hitPosition, int networkSceneId, int attackerNetworkSceneId)
    {
        if (PowerSaving.PowerSavingMode || Global.ObjectManager.FindByNID<Commander>(networkSceneId).Live() is not { } target) return;
        string effect;
        eHitMaterial material;
        // The attack table is asked first, the life end table second, and an id in neither ends
        // the call. An attack whose collider this character lacks loses its effect but keeps its
        // material, so the sound can still play.
        if (TBL.Skill.Attack.Map_.TryGetValue(AttackID, out var attack))
            (effect, material) = (FindBareHandAttackCollider(attack.ColliderName) ? attack.HitFXResourceName : "", attack.AttackMaterial);
        else if (LifeEndAttack.Map_.TryGetValue(AttackID, out var last)) (effect, material) = (last.HitEffectResourcePath, last.AttackMaterial);
        else return;

        // Rendering matters to the effect alone; the sound below plays for an unrendered target
        // too. A target without a path row gets scale 1.
        if (effect.Length > 0 && target.IsRender && Global.RecycleManager.GetInstance(effect, hitPosition, Quaternion.Identity, null, activate: true) is { } shown)
            shown.TF.LocalScale = new Vector3(CharacterPath.Map_.GetValueOrDefault(target._pathID)?.HitEffectScale ?? 1);
        if (FindHitSound(material, MaterialOf(target)) is not { Length: > 0 } sound) return;
        // True when this client's player is on either side of the hit, as target or as attacker.
        var isOwn = target.IsMyPlayerCommander() || OwnPlayer.Current?.NetworkSceneId == attackerNetworkSceneId;
        Global.SoundManager.Play(sound, hitPosition, Quaternion.Identity, null, isOwn, !isOwn);
    }

    /// <summary>What a special hit adds.</summary>
    public void SpecialHitEffect(Player attacker, int effectID)
    {
        if (PowerSaving.PowerSavingMode || _owner == null || !EffectRow.Map_.TryGetValue(effectID, out var row) || row.effectResourcePath.Length == 0) return;
        // Without a living actor object, or without the anchor named in the row, the effect
        // appears at the character's root transform.
        var place = _owner.GetActorObject().Live()?.FindEffectAnchor(row.effectAnchorType) ?? _owner.TF;
        if (Global.RecycleManager.GetInstance(row.effectResourcePath, place.Position, Quaternion.Identity, null, activate: true) is null)
            Log.Error($"SpecialHitEffect Error - Resource[ {row.effectResourcePath} ] is null </color>");
    }

    /// <summary>What the attacker's weapon adds to a critical hit.</summary>
    public void WeaponHitEffect(Player attacker)
    {
        if (PowerSaving.PowerSavingMode || _owner == null) return;
        var isOwnAttack = attacker.IsMyPlayerCommander();
        // The own player's equipment comes from the local record, that of others from their
        // network info. If that info is missing, no weapon is found and nothing plays.
        var worn = isOwnAttack ? RecordHost.Player.equipment : attacker.NetInfo?.equipment;
        if (worn?.Find(static item => item?.GetEquipSlot() == eWearingEquipmentType.Weapon) is not { } weapon) return;
        if (!ItemCriticalEffectArousing.Map_.TryGetValue(weapon.item_id, out var row)) return;
        var place = (_owner.GetActorObject().Live()?.FindEffectAnchor(eEffectAnchorType.ROOT) ?? _owner.TF).Position;
        if (row.CriticalArousingFX.Length > 0 && Global.RecycleManager.GetInstance(row.CriticalArousingFX, place, Quaternion.Identity, null, activate: true) is null)
            Log.Error($"WeaponHitEffect Error - Resource[ {row.CriticalArousingFX} ] is null </color>");
        // Effect and sound are independent: a row may have either, and an effect that failed to
        // load does not silence the sound.
        if (row.CriticalArousingSFX.Length == 0) return;
        var isOwn = isOwnAttack || _owner.IsMyPlayerCommander();
        Global.SoundManager.Play(row.CriticalArousingSFX, place, Quaternion.Identity, null, isOwn, !isOwn);
    }

    /// <summary>Something breaks off the character.</summary>
    public void ShowPartsBreakEffect(Transform? parents)
    {
        if (Utility.LoadEffect(partsBreakEffectPath) is not { } effect) return;
        effect.SetActive(true);
        // The local offset is kept while parenting and then zeroed, so the effect sits exactly at
        // the parent's origin. If the given parent is gone, the character itself serves.
        effect.Transform.SetParent(parents.Live() ?? transform, keepWorld: false);
        effect.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>
    /// The object type picks the table in which tableIDX is looked up, so the index means nothing
    /// without the type. Unknown types and missing rows count as None, which can still lead to the
    /// general sound.
    /// </summary>
    private static eHitMaterial MaterialOf(Commander target) => target._objectType switch
    {
        eObjectType.MONSTER => TBL.MonsterTable.Monster.Map_.GetValueOrDefault(target.tableIDX)?.TargetMaterial ?? eHitMaterial.None,
        eObjectType.MERCENARY => TBL.Mercenary.Mercenary.Map_.GetValueOrDefault(target.tableIDX)?.TargetMaterial ?? eHitMaterial.None,
        eObjectType.PLAYER => TBL.PlayerTable.Character.Map_.GetValueOrDefault(target.tableIDX)?.TargetMaterial ?? eHitMaterial.None,
        _ => eHitMaterial.None,
    };

    /// <summary>
    /// An exact pair of materials wins wherever it stands; otherwise the first row with None on
    /// both sides serves. With rows (None, None, a) and (X, Y, b), the pair X and Y gives b, and X
    /// and Z gives a. Null, when neither exists, keeps HitEffect silent.
    /// </summary>
    private static string? FindHitSound(eHitMaterial attacker, eHitMaterial target)
    {
        string? plain = null;
        foreach (var row in Cost.Array_)
        {
            if (row.AttackMaterial == attacker && row.TargetMaterial == target) return row.HitSound;
            if (row is { AttackMaterial: eHitMaterial.None, TargetMaterial: eHitMaterial.None }) plain ??= row.HitSound;
        }
        return plain;
    }
}
