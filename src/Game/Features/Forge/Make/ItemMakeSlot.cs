/*
 * Draws one recipe for UIItemMakeList, which hands over the recipe, its state and the tap handler
 * at each Show. The slot keeps none of these in fields, so every call must set all parts anew for
 * the slot to serve another recipe.
 */
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A recipe in the list.</summary>
public sealed partial class ItemMakeSlot : UIComponent
{
    private const int NeededLevel = 60061030, SetPiece = 902110;

    [Authored] private Button _button = null!;
    [Authored] private ItemSlot _itemSlot = null!;
    [Authored] private TextGraphic _txtItemName = null!;
    [Authored] private TextGraphic _note = null!;
    [Authored] private SceneObject _objSelected = null!;
    [Authored] private SceneObject _objCanMake = null!;

    public void Show(ItemMakeData recipe, bool isSelected, bool canMake, Action<ItemMakeData> onTap)
    {
        _button.OnClick.Set(() => onTap(recipe));
        _itemSlot.SetItemSloatData(new t_local_item(recipe.tblItem.ID), recipe.tblMakeInfo.CompleteItemCount, (_, _) => onTap(recipe));
        _txtItemName.Text = TextExtension.GetText(recipe.tblMakeInfo.Name);
        _txtItemName.Color = Const.ItemGradeColor.GetGraedColor(recipe.tblItem.Grade);
        // The higher of two levels counts: a piece worn from 30 whose recipe asks for 40 shows 40.
        // What is not equipment adds 0.
        var level = Math.Max(recipe.tblEquipItem?.RequireLv ?? 0, recipe.tblMakeInfo.RequireLevel);
        var note = TextExtension.GetText(NeededLevel, level);
        _note.Text = recipe.tblEquipItem is { SetID: > 0 } ? $"{note}  <color=sky>{TextExtension.GetText(SetPiece)}</color>" : note;
        // Turns to the danger colour while the character is below that level.
        _note.Color = RecordHost.Player.character.level < level ? Palette.Danger : Palette.Quiet;
        _objSelected.Show(isSelected);
        _objCanMake.Show(canMake);
    }
}
