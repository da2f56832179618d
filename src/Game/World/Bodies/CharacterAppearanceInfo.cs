using DB.game;
using TBL.ItemTable;
using TBL.PlayerTable;

namespace Game;

/// <summary>How a player's character looks: the parts that its body wears in the order in which they are put on, its face and colours.</summary>
public sealed partial class CharacterAppearanceInfo
{
    private const int FaceSliders = 8;
    private const int SliderMiddle = 50;

    public readonly List<PartsData> _partsDataList = [];

    public eCharacterClassType ClassType { get; private set; }

    /// <summary>The sliders of the face, 0 to 100; none without a head.</summary>
    public int[]? _headBlendShapeWeight;

    public Color _skinColor;
    public Color _hairColor;

    public CharacterAppearanceInfo(
        eCharacterClassType characterId, List<t_equip_item>? equipItems, List<t_costume_equip_item>? costumes, t_customizing? customizing)
    {
        foreach (var item in equipItems ?? []) AddEquipItem(item.item_id, item.enchant_level);
        Complete(characterId, costumes, customizing);
    }

    /// <summary>For equipment that is only looked at, and so was never enchanted.</summary>
    public CharacterAppearanceInfo(
        eCharacterClassType characterId, ItemId[]? equipItems, List<t_costume_equip_item>? costumes, t_customizing? customizing)
    {
        foreach (var item in equipItems ?? []) AddEquipItem(item, 0);
        Complete(characterId, costumes, customizing);
    }

    /// <summary>Changes the equipment. Costumes stay over it and take its enchant levels.</summary>
    public void UpdateData(List<t_equip_item> equipItems)
    {
        _partsDataList.RemoveAll(part => part._partsType == PartsType.EquipItem);
        foreach (var item in equipItems)
        {
            if (FindEquipItem(item.item_id) is not { } row) continue;
            if (Find(PartsType.EquipItem, row.PartName) is null) AddEquipItem(item.item_id, item.enchant_level);
            if (Find(PartsType.Costume, row.PartName) is { } costume) costume._partsItemLevel = item.enchant_level;
        }
    }

    public void UpdateData(List<t_costume_equip_item> costumes)
    {
        _partsDataList.RemoveAll(part => part._partsType == PartsType.Costume);
        AddCostumes(costumes);
    }

    /// <summary>The name under which the body finds the place that a costume hangs on; empty for one that is worn on the skeleton.</summary>
    public string GetAnchorName(string anchorType) =>
        anchorType != nameof(eTransformAnchorType.None) && Array.IndexOf(Enum.GetNames<eTransformAnchorType>(), anchorType) >= 0 ? anchorType : "";

    private void Complete(eCharacterClassType characterId, List<t_costume_equip_item>? costumes, t_customizing? customizing)
    {
        ClassType = characterId;
        if (costumes is not null) AddCostumes(costumes);
        if (customizing is null) return;

        // All heads of a class share one model; only the sliders tell them apart.
        if (Array.Find(Customizing.Array_, row => row.ClassType == characterId && row.PartType == eCharacterCustomizingPartType.Head) is { } head)
        {
            Add(head);
            _headBlendShapeWeight = new int[FaceSliders];
            Array.Fill(_headBlendShapeWeight, SliderMiddle);
            customizing.head_blend_shape_weight.AsSpan(0, Math.Min(FaceSliders, customizing.head_blend_shape_weight.Length)).CopyTo(_headBlendShapeWeight);
        }
        if (Customizing.Map_.TryGetValue(customizing.hair, out var hair)) Add(hair);
        else if (customizing.hair != 0) Log.Warning($"There is no hair {customizing.hair}.");
        if (CustomizingColor.Map_.TryGetValue(customizing.hair_color, out var hairColor)) _hairColor = Utility.HexToColor(hairColor.MaskingColor);
        if (CustomizingColor.Map_.TryGetValue(customizing.skin_color, out var skinColor)) _skinColor = Utility.HexToColor(skinColor.MaskingColor);
    }

    private void AddEquipItem(int itemId, int level)
    {
        if (FindEquipItem(itemId) is { } row) _partsDataList.Add(new PartsData(PartsType.EquipItem, itemId, row.PartName, row.Part, level, null));
    }

    private void AddCostumes(List<t_costume_equip_item> costumes)
    {
        foreach (var costume in costumes)
        {
            if (!Costume.Map_.TryGetValue(costume.item_id, out var row) || row.PartName.Length == 0 || row.Part.Length == 0) continue;
            var level = Find(PartsType.EquipItem, row.PartName)?._partsItemLevel ?? 0;
            _partsDataList.Add(new PartsData(PartsType.Costume, costume.item_id, row.PartName, row.Part, level, GetAnchorName(row.AnchorType)));
        }
    }

    private void Add(Customizing row) => _partsDataList.Add(new PartsData(PartsType.Customizing, 0, row.PartName, row.Part, 0, null));

    private PartsData? Find(PartsType type, string partName) => _partsDataList.Find(part => part._partsType == type && part._partsName == partName);

    private static EquipItem? FindEquipItem(int itemId) =>
        EquipItem.Map_.TryGetValue(itemId, out var row) && row.PartName.Length > 0 && row.Part.Length > 0 ? row : null;
}
