/*
 * Lists the recipes of one kind of costume, shows the chosen one on the scene's figure with its
 * materials, and asks the server to make it. OpenTab rebuilds the list and resets the choice,
 * Select moves the choice, and both end in ChangeCostume, which sets _costumeId and the details.
 * Refresh keeps list and choice and redraws only what depends on the bag. SetData must come first,
 * since ChangeCostume needs the scene it hands over.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Costume;
using TBL.ItemTable;
using UIExtension;
using static Game.UICostumeGachaScene;

namespace Game;

/// <summary>Costumes that Rosa Kindle sews when one brings the cloth.</summary>
public sealed partial class UICostumeMakePage : UIComponent
{
    private const int OwnsItAlready = 5500040, Made = 60000037, HelpOnMaterial = 932000020, Material = 932000021;

    /// <summary>Clothes, arms, backs.</summary>
    [Authored] private QXToggle[] _toggleTabList = [];
    [Authored] private ListView _costumeMakeScrollView = null!;
    [Authored] private SceneObject _empty = null!;
    [Authored] private SceneObject _details = null!;
    [Authored] private TextGraphic _costumeNameText = null!;
    [Authored] private TextGraphic _costumeDescText = null!;
    [Authored] private Transform _materialList = null!;
    [Authored] private Button _materialToolTipButton = null!;
    [Authored] private Button _makeButton = null!;
    [Authored] private int itemCountPerRow = 4;

    /// <summary>Of the open tab, in the order of the table.</summary>
    private readonly List<CostumeMake> _costumeMakeList = [];
    private UICostumeGachaScene _costumeGachaScene = null!;
    private CostumeTabType _tabType = CostumeTabType.Clothes;
    /// <summary>
    /// A place in _costumeMakeList, not an ID, so it must go back to 0 whenever that list is
    /// rebuilt.
    /// </summary>
    private int _selectedCostumeMakeIndex;

    /// <summary>What the chosen recipe makes; -1 for none.</summary>
    private int _costumeId = -1;

    private static PCTables Player => RecordHost.Player;

    /// <summary>
    /// Null when the list is empty, as the index then points past its end; callers test for that
    /// instead of checking the count.
    /// </summary>
    private CostumeMake? Selected => _costumeMakeList.ElementAtOrDefault(_selectedCostumeMakeIndex);

    /// <summary>Begins with the first costume of the tab that was open last.</summary>
    public void SetData(UICostumeGachaScene costumeGachaScene)
    {
        _costumeGachaScene = costumeGachaScene;
        _toggleTabList[(int)_tabType].SetSilently(true);
        ShowDots();
        OpenTab();
    }

    /// <summary>Shows what can be sewn with what the bag holds now.</summary>
    public void Refresh()
    {
        ShowRecipes();
        ShowMaterials();
        ShowDots();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < _toggleTabList.Length; i++)
        {
            var tab = (CostumeTabType)i;
            _toggleTabList[i].OnValueChanged.Set(isOn =>
            {
                if (!isOn || tab == _tabType) return;
                // Stored before OpenTab, which filters the recipes by it.
                _tabType = tab;
                OpenTab();
            });
        }
        _makeButton.OnClick.Set(OnClickMake);
        _materialToolTipButton.OnClick.Set(() => Global.UIManager.OpenBaseTooltip(
            _materialToolTipButton.Transform.Position, TextExtension.GetText(Material), TextExtension.GetMessageText(HelpOnMaterial)));
    }

    /// <summary>
    /// A recipe enters the list only if it is of the tab's kind, does not exclude the character's
    /// class and leads to a costume for it. The last test drops the -1 of GetCostumeId, so FillRow
    /// and ChangeCostume can rely on a real ID for each recipe in the list.
    /// </summary>
    private void OpenTab()
    {
        _selectedCostumeMakeIndex = 0;
        _costumeMakeList.Clear();
        foreach (var recipe in CostumeMake.Array_)
            if (recipe.CostumeCategory == ConvetCostumeTabTypeToeWearingCostumeType(_tabType) && !recipe.NonApplyClassType.Contains(Player.class_type) && CostumeOf(recipe) > 0)
                _costumeMakeList.Add(recipe);
        _empty.Show(_costumeMakeList.Count == 0);
        _details.Show(_costumeMakeList.Count > 0);
        ShowRecipes(fromTop: true);
        ChangeCostume();
    }

    private static int CostumeOf(CostumeMake recipe) => GetCostumeId(recipe.IsClassItemGroup, recipe.CostumeID);

    /// <summary>
    /// Rounds the number of rows up: with four to a row, 8 recipes give 2 rows, 9 give 3 and none
    /// gives 0. The count per row must be at least 1.
    /// </summary>
    private void ShowRecipes(bool fromTop = false) =>
        _costumeMakeScrollView.Show<ItemSlotListItem>((_costumeMakeList.Count + itemCountPerRow - 1) / itemCountPerRow, FillRow, fromTop);

    private void FillRow(ItemSlotListItem row, int index)
    {
        row.Init();
        for (var column = 0; column < row.mItemList.Count; column++)
        {
            // Turns row and column into a place in the list: with four to a row, row 2 and column
            // 1 mean place 9.
            var (slot, place) = (row.mItemList[column], index * itemCountPerRow + column);
            // Hides the places after the last recipe and any slots that a row has beyond
            // itemCountPerRow.
            slot.Show(place < _costumeMakeList.Count && column < itemCountPerRow);
            if (place >= _costumeMakeList.Count) continue;
            slot.SetItemSloatData(new t_local_item(CostumeOf(_costumeMakeList[place])), 1, (tapped, _) => Select(row, index, tapped.GetItemID()));
            slot.SetCheckMark(place == _selectedCostumeMakeIndex ? eSlotState.eSelectItem : eSlotState.eNone);
            // Here the mark for worn equipment tells that the recipe can be made now.
            slot.SetEquipItemCheckMark(Player.CanMakeCostume(_costumeMakeList[place]));
        }
    }

    /// <summary>Of two ways to the same costume in one row, the first counts.</summary>
    private void Select(ItemSlotListItem row, int index, int costume)
    {
        // The tap brings only the costume's ID, so the column is found by counting the slots
        // before the first that holds it: the third slot of row 1 gives 1 * 4 + 2 = 6.
        var column = row.mItemList.TakeWhile(slot => slot.GetItemID() != costume).Count();
        var place = index * itemCountPerRow + column;
        if (place >= _costumeMakeList.Count || place == _selectedCostumeMakeIndex) return;
        _selectedCostumeMakeIndex = place;
        // Redraws the visible rows so that the check mark leaves the old slot and appears on the
        // new one.
        _costumeMakeScrollView.RefreshShown();
        ChangeCostume();
    }

    private void ChangeCostume()
    {
        _costumeId = Selected is { } recipe ? CostumeOf(recipe) : -1;
        _costumeGachaScene.UpdateEquipParts(_costumeId);
        // Without a row in the item table the name and description stay as they were; when no
        // recipe is left, OpenTab has already hidden the details.
        if (Item.Map_.TryGetValue(_costumeId, out var costume))
        {
            _costumeNameText.SetText(costume.Name);
            _costumeNameText.Color = Const.ItemGradeColor.GetGraedColor(costume.Grade);
            _costumeDescText.Text = TextExtension.GetItemDesc(costume);
        }
        ShowMaterials();
    }

    private void ShowMaterials()
    {
        // Set before the early return below, so that the button is also disabled when nothing is
        // chosen.
        _makeButton.Interactable = Selected is { } chosen && Player.CanMakeCostume(chosen);
        using var slots = new PooledRows<RewardItemSlot>(_materialList);
        if (Selected is not { } recipe) return;
        // MaterialID and Quantity belong together by index, so Quantity needs an entry for each
        // material.
        for (var i = 0; i < recipe.MaterialID.Length; i++)
        {
            var (slot, held, needed) = (slots.Next(), Player.GetItemCountByStorage(recipe.MaterialID[i]), recipe.Quantity[i]);
            slot.SetRewardItemSlot(new t_local_item(recipe.MaterialID[i]), needed);
            slot.SetItemDescText($"{held:N0} / {needed:N0}");
            // Holding exactly what is needed counts as enough: 3 of 5 is shown in the danger
            // colour, 5 of 5 in the normal one.
            slot.SetItemDescTextColor(held < needed ? Palette.Danger : Palette.Text);
        }
    }

    private void ShowDots()
    {
        for (var i = 0; i < _toggleTabList.Length; i++)
        {
            // The toggle's index is read as a CostumeTabType, so the toggles must stand in the
            // order Clothes, Weapon, Back.
            var kind = ConvetCostumeTabTypeToeWearingCostumeType((CostumeTabType)i);
            _toggleTabList[i].SetNotify(Array.Exists(CostumeMake.Array_, recipe => recipe.CostumeCategory == kind && Player.CanMakeCostume(recipe)));
        }
    }

    private void OnClickMake()
    {
        if (Selected is not { } recipe) return;
        // For a costume already owned the request waits for the popup's callback. The recipe is
        // captured at the tap, so a later change of the choice does not alter what is made.
        if (IsOwned(_costumeId)) Global.UIManager.OpenMsgPopup(OwnsItAlready, null, () => Make(recipe).LeaveRunning());
        else Make(recipe).LeaveRunning();
    }

    private async Task Make(CostumeMake recipe)
    {
        await Requests.Ask(server => server.MakeCostumeEquip(recipe.CostumeMakeID), reply =>
        {
            if (reply.out_reward_info.costumeItems.Count > 0 && Global.UIManager.OpenUI<UICommonRewardPopup>(false) is { } popup)
            {
                popup.InitRewardList(reply.out_reward_info);
                popup.SetTitle(Made);
            }
            // Runs whether or not a reward popup was opened, because the materials in the bag may
            // have changed either way.
            Refresh();
            // The scene listens for this and renews the dots on its own tabs at once, without
            // waiting for the next second.
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MakeCostumeUpdate);
        });
    }
}
