using System.Collections;
using DB.game;

namespace Game;

// Clothes, hair, face and weapons.
public sealed partial class ActorObject
{
    private int partLoadedCount;
    private bool _setPartsCoroutine;
    private float _textureLODBias;

    /// <summary>It has been whole since it came. Before, nobody sees it: its weapons would hang in the air without it.</summary>
    private bool _wasDressed;

    /// <summary>True while it changes its clothes.</summary>
    public bool IsChangeSkin { get; private set; }

    /// <summary>Whether it is to be seen, also in what it puts on later.</summary>
    public bool IsVisible { get; private set; } = true;

    /// <summary>Dresses over frames instead of at once.</summary>
    public bool partsLoadAsync { get; private set; } = true;

    /// <summary>The body is gone, by its own end or with its scene.</summary>
    private bool IsOver => _isDestroyed || !this;

    /// <summary>Changes its clothes over the following frames, after any change that still goes on.</summary>
    public void SetParts(CharacterAppearanceInfo? appearInfo, int layerId) => Global.StartRoutine(SetPartsCoroutine(appearInfo, layerId));

    /// <summary>Changes its clothes inside this call.</summary>
    public void SetPartsSync(CharacterAppearanceInfo? appearInfo, int layerId)
    {
        if (!BeginDressing(appearInfo)) return;
        foreach (var part in appearInfo!._partsDataList)
            PartLoaded(IsCovered(part) || _partsModule!.SetCharacterPartSync(this, part._partsName, part._partsPath, part._anchorName, layerId));
    }

    /// <summary>Counts a part that is in place, or could not be had.</summary>
    public void PartLoaded(bool success)
    {
        if (!success) Log.Error("skin loaded error or canceled");
        if (!this) return;
        partLoadedCount++;
        CollectSkin();
        if (_partsModule && appearInfo is not null)
        {
            _partsModule.SetSkinColor(appearInfo._skinColor, 1);
            _partsModule.SetHairColor(appearInfo._hairColor);
            _partsModule.SetBlendShapeWeight(appearInfo._headBlendShapeWeight);
            _partsModule.SetLODBias(_textureLODBias);
        }
        if (partLoadedCount == appearInfo?._partsDataList.Count) ObjectLoaded();
        else _animationModule.Live()?.ForceAnimatorUpdate();
    }

    /// <summary>Everything is on.</summary>
    public override void ObjectLoaded()
    {
        if (_isDestroyed) return;
        _wasDressed = true;
        CollectSkin();
        foreach (var renderer in _renderers) renderer.Owner.Layer = (int)_layer;
        SetLODBias(_textureLODBias);
        EndChangeSkin();
        _animationModule.Live()?.ForceAnimatorUpdate();
        LodaedPartCallBack?.Invoke();
    }

    public void UpdateEquipParts(List<t_equip_item> equipItems, List<t_costume_equip_item> costumes)
    {
        if (appearInfo is null) return;
        appearInfo.UpdateData(costumes);
        appearInfo.UpdateData(equipItems);
        SetParts(appearInfo, (int)_layer);
    }

    public void UpdateEquipItemList(List<t_equip_item> equipItems)
    {
        if (appearInfo is null) return;
        appearInfo.UpdateData(equipItems);
        SetParts(appearInfo, (int)_layer);
    }

    public void UpdateCostume(List<t_costume_equip_item> costumes)
    {
        if (appearInfo is null) return;
        appearInfo.UpdateData(costumes);
        SetParts(appearInfo, (int)_layer);
    }

    public void BeginChangeSkin()
    {
        IsChangeSkin = true;
        EndTransformOptimize();
    }

    public void EndChangeSkin()
    {
        BeginTransformOptimize();
        IsChangeSkin = false;
    }

    public void VisibleSkin(bool isVisible)
    {
        IsVisible = isVisible;
        ShowSkin();
    }

    public void SetRendererLayer(int layer)
    {
        foreach (var renderer in Owner.GetComponentsInChildren<Renderer>()) renderer.Owner.Layer = layer;
    }

    /// <summary>Above 0 textures are drawn coarser.</summary>
    public void SetLODBias(float bias)
    {
        _textureLODBias = bias;
        _partsModule.Live()?.SetLODBias(bias);
    }

    private void ShowSkin() => EnableDisplay(IsVisible && _wasDressed);

    /// <summary>What a hidden body puts on is hidden too.</summary>
    private void CollectSkin()
    {
        // A part that was put away meanwhile is not found, and is to be seen when it comes back.
        EnableDisplay(IsVisible);
        base.ObjectLoaded();
        ShowSkin();
    }

    private void Dress()
    {
        if (appearInfo is null)
        {
            ObjectLoaded();
            return;
        }
        GetComponent<WeaponEnchantEffect>().Live()?.Init(this);
        if (partsLoadAsync) SetParts(appearInfo, (int)_layer);
        else SetPartsSync(appearInfo, (int)_layer);
    }

    private IEnumerator SetPartsCoroutine(CharacterAppearanceInfo? next, int layerId)
    {
        while (_setPartsCoroutine && !IsOver) yield return null;
        if (IsOver || !BeginDressing(next)) yield break;
        _setPartsCoroutine = true;
        try
        {
            // Meanwhile the appearance may change; whoever changes it asks for another dressing, which follows.
            foreach (var part in next!._partsDataList.ToArray())
            {
                bool? isInPlace = IsCovered(part) ? true : null;
                if (isInPlace is null)
                    _partsModule!.SetCharacterPart(this, part._partsName, part._partsPath, part._anchorName, layerId, answer => isInPlace = answer);
                // A body that is gone gets no answer.
                while (isInPlace is null && !IsOver) yield return null;
                if (IsOver) yield break;
                PartLoaded(isInPlace!.Value);
            }
        }
        finally
        {
            _setPartsCoroutine = false;
        }
    }

    /// <summary>Takes off what is no longer worn; false when nothing remains to be put on.</summary>
    private bool BeginDressing(CharacterAppearanceInfo? next)
    {
        BeginChangeSkin();
        partLoadedCount = 0;
        appearInfo = next;
        if (next is null)
        {
            _partsModule.Live()?.RemovePartsAll();
            ObjectLoaded();
            return false;
        }
        if (_partsModule == null) return false;
        var worn = _partsModule.CharacterPartInfos;
        for (var i = worn.Count - 1; i >= 0; i--)
            if (!next._partsDataList.Exists(part => part._partsName == worn[i].partName)) _partsModule.RemoveParts(worn[i].partName);
        if (next._partsDataList.Count > 0) return true;
        ObjectLoaded();
        return false;
    }

    /// <summary>True for what is worn below a costume, and so cannot be seen.</summary>
    private bool IsCovered(CharacterAppearanceInfo.PartsData part) =>
        part._partsType != CharacterAppearanceInfo.PartsType.Costume
        && appearInfo!._partsDataList.Exists(other => other._partsType == CharacterAppearanceInfo.PartsType.Costume && other._partsName == part._partsName);
}
