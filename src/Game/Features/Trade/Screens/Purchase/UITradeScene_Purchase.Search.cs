/*
 * Binds the controls that change the shared TradeSearch and reloads the lists after a change. A
 * new class or filter goes through ShowAgain, which keeps to the offers of one thing if they are
 * in sight, while the toggle always returns to the price list. The name search changes no
 * condition: it offers the matching names as choices, and a chosen one opens its offers.
 * ShowSearch brings the controls in line with the search and has to follow whatever changes it
 * from outside them.
 */
using Const;
using DB;
using Engine.UI;
using TBL.ItemTable;
using TBL.PlayerCreateTable;
using UIExtension;

namespace Game;

// What narrows the lists down: a class, a filter, a name.
public sealed partial class UITradeScene_Purchase
{
    /// <summary>
    /// Text ids: one for the popup when no name fits, one for the filter button when no range is
    /// written.
    /// </summary>
    private const int NothingOfThisName = 11000004, EverythingText = 931000002;

    [Authored] private Image _className_Icon = null!;
    [Authored] private TextGraphic _className_Text = null!;
    [Authored] private Button _class_Btn = null!;
    [Authored] private Button _searchFilter_Btn = null!;
    [Authored] private TextGraphic _searchFilter_Text = null!;
    [Authored] private Button _searchInit_Btn = null!;
    [Authored] private InputField _searchItemName_Input = null!;
    [Authored] private Button _searchItemName_Btn = null!;
    [Authored] private QXToggle _showRegistItemOnly_Toggle = null!;

    private void BindSearch()
    {
        _class_Btn.OnClick.Set(OpenClasses);
        _searchFilter_Btn.OnClick.Set(() =>
        {
            _choices.Close();
            _searchFilterPopup.Open(Search);
        });
        // The popup has already written its ranges into the search when this is called, so only
        // the label and the list have to follow.
        _searchFilterPopup.OnApply = () =>
        {
            ShowFilter();
            ShowAgain();
        };
        _searchInit_Btn.OnClick.Set(OnClick_SearchInit);
        _searchItemName_Input.OnSubmit.Set(OnSubmit_SearchItemName);
        _searchItemName_Btn.OnClick.Set(() => OnSubmit_SearchItemName(_searchItemName_Input.Text));
        _showRegistItemOnly_Toggle.OnValueChanged.Set(isOn =>
        {
            Search.ShowRegistItemOnly = isOn;
            ShowItemList();
        });
    }

    private void ShowSearch()
    {
        _searchItemName_Input.Text = "";
        // Set silently so that the handler, which would load the price list, does not run for a
        // mere update of the view.
        _showRegistItemOnly_Toggle.SetSilently(Search.ShowRegistItemOnly);
        ShowClass();
        ShowFilter();
    }

    private void OpenClasses()
    {
        // A second press on the button closes the list again. The same list object serves the tabs
        // and the name search, so a press also closes theirs.
        if (_choices.IsOpen)
        {
            _choices.Close();
            return;
        }
        TradeDetails.Close();
        // None comes first and stands for no particular class; it has no mark. After it come the
        // classes whose slot is open.
        var open = PlayerCreate.Array_.Where(static row => row.SlotOpen).Select(static row => row.ClassType).Prepend(eCharacterClassType.None);
        _choices.Open(_class_Btn.Rect, _class_Btn.Rect, [.. open.Select(type => new TradeChoice(
            TradeTexts.ClassOf(type), () => SetSearchClass(type), Search.Class == type, MarkOf(type)))]);
    }

    private static Sprite? MarkOf(eCharacterClassType type) =>
        type == eCharacterClassType.None ? null : Global.GameManager.IngameSetting.GetClassMarkSprite(type, isBig: true);

    private void SetSearchClass(eCharacterClassType type)
    {
        Search.Class = type;
        ShowClass();
        ShowAgain();
    }

    private void ShowClass()
    {
        var mark = MarkOf(Search.Class);
        _className_Icon.Show(mark is not null);
        _className_Icon.ShowSprite(mark);
        _className_Text.Text = TradeTexts.ClassOf(Search.Class);
    }

    private void ShowFilter()
    {
        // The button is there only if at least one scale matters to what is looked for.
        _searchFilter_Btn.Show(TradeScale.All.Any(Search.Uses));
        _searchFilter_Text.Text = Search.Write() is { Length: > 0 } ranges ? ranges : TextExtension.GetText(EverythingText);
    }

    /// <summary>Looks for what the character itself could use, whatever it costs.</summary>
    private void OnClick_SearchInit()
    {
        // The chosen tab and the toggle for registered items stay as they are.
        Search.Class = RecordHost.Player.class_type;
        Search.RemoveRanges();
        ShowSearch();
        ShowAgain();
    }

    private void OnSubmit_SearchItemName(string searchItemName)
    {
        // Every text contains the empty string, so without this an empty input would list
        // everything tradeable.
        if (searchItemName.Length == 0) return;
        TradeDetails.Close();
        // Looks through all tabs and ignores class and ranges. The offers opened from here are
        // filtered by the search all the same, so a name found may lead to an empty page.
        // Guardians of one group appear under their own names but lead to the same offers.
        List<TradeChoice> found =
        [
            .. from row in Item.Array_
               where row.Tradeable && Fits(row.Name)
               select new TradeChoice(TextExtension.GetText(row.Name), () => ShowFound(() => ShowTradeItemList(row.ID, 0, true)), false,
                   Global.UIManager.GetIconSprite(row.IconName, true), ItemGradeColor.GetGraedColor(row.Grade)),
            .. from row in TBL.Guardian.Guardian.Array_
               where row.Tradeable && Fits(row.Name)
               select new TradeChoice(TextExtension.GetText(row.Name), () => ShowFound(() => ShowTradeGuardianList(row.GroupID, 0, true)), false,
                   Global.UIManager.GetIconSprite(row.IconResourcePath, true), row.NameColor),
        ];
        _choices.Close();
        if (found.Count == 0) Global.UIManager.OpenMsgPopup(NothingOfThisName);
        else _choices.Open(_searchItemName_Input.Rect, _searchItemName_Input.Rect, found);

        // Ordinal comparison tells upper from lower case, and the part may stand anywhere in the
        // name. An id without a text does not fit.
        bool Fits(int name) => TextExtension.GetText(name, out var text) && text.Contains(searchItemName, StringComparison.Ordinal);
    }

    private void ShowFound(Action show)
    {
        // Assigning the text here does not affect the choices, which were built from the submitted
        // string.
        _searchItemName_Input.Text = "";
        show();
    }
}
