/*
 * Draws the row of class buttons and tells about the chosen class: its story, difficulty, strength
 * bars, icon and names. SelectCharacter stores the chosen row in _playerCreateTblData and then
 * calls SetCharButtons and SetStat, so both read a choice that is already made. A press on an open
 * button leads back through OnClick_ChangeCharacter, which selects the class and draws the whole
 * row again. Places in the row are found by numbered names, not by class.
 */
using System.Globalization;
using Engine.UI;
using TBL.PlayerCreateTable;
using UIExtension;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

// The row of classes, and what is told about the chosen one.
public sealed partial class UICharacterCreateScene
{
    /// <summary>The level that fills a bar.</summary>
    private const float FullLevel = 50;

    [Authored] private Rect _characterButtons = null!;
    [Authored] private TextGraphic _characterStory = null!;
    [Authored] private Rect _characterDifficulty = null!;
    [Authored] private Slider _characterAttackValue = null!;
    [Authored] private Slider _characterDeffenceValue = null!;
    [Authored] private Slider _characterHealthValue = null!;
    [Authored] private Slider _characterCriticalValue = null!;
    [Authored] private Image _classIcon = null!;
    [Authored] private TextGraphic _className = null!;
    [Authored] private TextGraphic _classKind = null!;

    /// <summary>
    /// Hides the whole row, then shows as many places as there are classes to offer. With three of
    /// them that is char_01, space_01, char_02, space_02 and char_03.
    /// </summary>
    public void SetCharButtons()
    {
        if (_characterButtons == null) return;
        foreach (var child in _characterButtons.Children) child.Owner.SetActive(false);
        var number = 0;
        foreach (var creation in PlayerCreate.Array_)
        {
            // A skipped class uses up no number, so the buttons stay without gaps.
            if (!creation.SlotOpen || Array.Find(PlayerClass.Array_, row => row.ClassType == creation.ClassType) is not { } row) continue;
            // Runs before the number is raised, so a gap appears between two buttons and none
            // after the last.
            if (number > 0) FindNumbered("space_", number).Show(true);
            if (FindNumbered("char_", ++number) is { } button) Draw(button, row);
        }
    }

    public void SetStat()
    {
        // Needs a chosen class; SelectCharacter returns before this call when there is none.
        var row = _playerCreateTblData!;
        _characterStory.Text = TextExtension.GetMessageText(row.Description);
        // A ControlLevel of 3 leaves the first three marks on and turns the others off.
        for (var i = 0; _characterDifficulty && i < _characterDifficulty.ChildCount; i++)
            _characterDifficulty.GetChild(i).Owner.SetActive(i < row.ControlLevel);
        Fill(_characterAttackValue, row.Attack_Level);
        Fill(_characterDeffenceValue, row.Defence_Level);
        Fill(_characterHealthValue, row.Hp_Level);
        Fill(_characterCriticalValue, row.Critical_Level);
        ShowPreviewButton();
    }

    private static void Fill(Slider? bar, int level)
    {
        // Level 25 fills half of the bar, since 25 / 50 is 0.5.
        if (bar) bar.Value = level / FullLevel;
    }

    /// <summary>
    /// Number 3 with "char_" gives "char_03". The caller must have checked that _characterButtons
    /// is there.
    /// </summary>
    private Transform? FindNumbered(string name, int number) => _characterButtons!.Find(name + number.ToString("00", CultureInfo.InvariantCulture));

    private void Draw(Transform place, PlayerClass row)
    {
        place.Owner.SetActive(true);
        // While no class is chosen the comparison is with null, so no button counts as chosen.
        var (isTaken, isChosen) = (IsTaken(row.ClassType), row.ClassType == _playerCreateTblData?.ClassType);
        var icon = Global.UIManager.GetIconSprite(row.ClassSmallIcon, true);
        var (on, off) = (place.Find("char_On"), place.Find("char_Off"));
        on.Show(!isTaken);
        off.Show(isTaken);
        SetIcon(isTaken ? off.Live()?.Find("Image") : on.Live()?.Find("Class"), icon);
        if (!isTaken && on) DrawOpen(on, isChosen);
        if (isChosen) Introduce(row);
        if (place.GetComponent<Button>() is { } button)
        {
            // Neither a taken class nor the one already on show can be pressed.
            button.Interactable = !isTaken && !isChosen;
            if (button.Interactable) button.OnClick.Set(() => OnClick_ChangeCharacter(row.ClassType));
        }
        if ((isTaken ? off : on) is Rect look && place.GetComponent<RectSizeCorrectControl>() is { } size) size.SetRectCorrect(look);
    }

    private static void DrawOpen(Transform on, bool isChosen)
    {
        on.Find("BG").Show(isChosen);
        on.Find("ClassIconBG").Show(true);
        if (on.Find("Uifx_Checkmark01") is not { } effect) return;
        effect.Owner.SetActive(isChosen);
        // Unscaled time keeps the effect running at its own pace whatever Clock.TimeScale is.
        foreach (var particles in effect.Owner.GetComponentsInChildren<Particles>(includeInactive: true)) particles.UnscaledTime = true;
    }

    private void Introduce(PlayerClass row)
    {
        _classIcon.Sprite = Global.UIManager.GetIconSprite(row.ClassBigIcon, true);
        _className.Text = TextExtension.GetText(row.Name);
        // Takes the last entry of ClassName, which therefore must not be empty.
        _classKind.Text = TextExtension.GetText(row.ClassName[^1]);
    }

    private static void SetIcon(Transform? place, Sprite? icon)
    {
        if (place.Live()?.GetComponent<Image>() is { } image) image.Sprite = icon;
    }

    /// <summary>Every class has its character: there is only the way back.</summary>
    private void ShowNothingToChoose()
    {
        // Each open class is taken here and none is chosen, so the row is drawn without a button
        // to press.
        SetCharButtons();
        _introCustomizingBtn.Interactable = false;
    }
}
