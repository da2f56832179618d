namespace Game;

/// <summary>Shows on a player's hands how far the weapon is enchanted.</summary>
public sealed partial class WeaponEnchantEffect : Component
{
    private readonly EnchantEffectInfo _weaponEnchantInfo = new();
    private ActorObject? actorObject;

    /// <summary>Follows what a body wears and whether it is to be seen.</summary>
    public void Init(ActorObject? actor)
    {
        actorObject = actor;
        if (actor == null || actor._objectType != MultiGame.eObjectType.PLAYER) return;
        actor.LodaedPartCallBack -= OnLoaedPart;
        actor.LodaedPartCallBack += OnLoaedPart;
        actor.ChangeEnableDisplayCallback -= OnChangeEnableDisplay;
        actor.ChangeEnableDisplayCallback += OnChangeEnableDisplay;
    }

    /// <summary>Shows the effect of the weapon that is worn now. The same effect plays on.</summary>
    public void RefreshEnchantEffect()
    {
        if (actorObject == null) return;
        InitializeParentBone();
        var weapon = actorObject.appearInfo?._partsDataList.Find(part =>
            part._partsType == CharacterAppearanceInfo.PartsType.EquipItem && part._partsName == Const.EquipmentPart.WEAPON_PART_NAME);
        if (weapon is null)
        {
            _weaponEnchantInfo.RemoveEnchantEffects();
            return;
        }
        if (!_weaponEnchantInfo.IsNeedUpdate(weapon._partsItemId, weapon._partsItemLevel)) return;
        _weaponEnchantInfo.RemoveEnchantEffects();
        _weaponEnchantInfo.LoadEnchantEffect(weapon._partsItemId, weapon._partsItemLevel, actorObject);
        _weaponEnchantInfo.EnableDisplay(actorObject.IsVisible);
    }

    public void OnLoaedPart() => RefreshEnchantEffect();

    public void OnChangeEnableDisplay(bool bEnable) => _weaponEnchantInfo.EnableDisplay(bEnable);

    /// <summary>The effects hang on the body's own places, which need no preparation.</summary>
    public void InitializeParentBone() { }
}
