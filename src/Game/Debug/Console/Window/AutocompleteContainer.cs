/*
 * Shows matching commands as a list of buttons and moves the selection between them and the input
 * line. InputBar calls Display whenever its text changes; Display empties the pool and fills the
 * list anew. OnFrame then reads the keys, and Take writes the chosen name into the line and tells
 * the console. The children of Transform are the list itself: their order gives the indices, and
 * their number decides where the selection wraps.
 */
using RTC.Core;
using RTC.Base;

namespace RTC.UI;

/// <summary>Offers commands below the line that is being typed; arrows choose one, Return or Tab take it.</summary>
public sealed partial class AutocompleteContainer : Component
{
    [Authored] private int _maxSuggestionsCount = 8;
    [Authored] private AutocompleteItem _autocompleteItem = null!;
    [Authored] private InputBar _inputBar = null!;

    private CircularObjectPool _filterPool = null!;
    private int _filterCount;
    private int _selectedIndex;
    private bool _wasHeld;

    public bool IsFilterActive => _filterCount > 0;

    public int NextItemIndex => _selectedIndex + 1 >= Transform.ChildCount ? 0 : _selectedIndex + 1;

    /// <summary>
    /// With three items, 0 leads to 2. With none the result is -1, which SetSelected ignores.
    /// </summary>
    public int PrevItemIndex => _selectedIndex > 0 ? _selectedIndex - 1 : Transform.ChildCount - 1;

    public void Display(IEnumerable<CommandInfo> commands)
    {
        _filterPool.Clear();
        _selectedIndex = 0;
        var shown = commands.Take(_maxSuggestionsCount).ToArray();
        _filterCount = shown.Length;
        // A command typed in full needs no list. The count stays at 1, however, so IsFilterActive
        // remains true and InputBar does not turn to its history.
        if (shown is [var only] && only.Alias == _inputBar.Input) return;
        foreach (var command in shown)
        {
            var item = _filterPool.GetObject<AutocompleteItem>();
            item.Name = command.Alias;
            item.Button.OnClick.Set(() => Take(item));
            item.Transform.SetParent(Transform, false);
            // Keeps the children in the order of the commands, on which the indices rest.
            item.Transform.SetAsLastSibling();
        }
    }

    public void SetSelected(int newIndex)
    {
        if (newIndex < 0 || newIndex >= Transform.ChildCount) return;
        Item(newIndex).Button.Select();
        _selectedIndex = newIndex;
    }

    public void UpdateInputText()
    {
        if (_selectedIndex < Transform.ChildCount) Take(Item(_selectedIndex));
    }

    protected override void OnCreated() => _filterPool = new CircularObjectPool(_maxSuggestionsCount, _autocompleteItem);

    protected override void OnDestroyed() => _filterPool.Dispose();

    protected override void OnFrame()
    {
        // Tracked before the early return, or a key held since before the list appeared would look
        // newly pressed.
        var wentDown = Input.AnyHeld && !_wasHeld;
        _wasHeld = Input.AnyHeld;
        if (_filterCount == 0) return;
        // While the line has the focus no item is selected, so Down enters the list at its first
        // item and Up at its last.
        if (Input.WentDown(Key.Down)) SetSelected(_inputBar.IsFocus ? 0 : NextItemIndex);
        else if (Input.WentDown(Key.Up)) SetSelected(_inputBar.IsFocus ? Transform.ChildCount - 1 : PrevItemIndex);
        // In the line Return runs what stands there.
        else if (Input.WentDown(Key.Tab) || Input.WentDown(Key.Return) && !_inputBar.IsFocus) UpdateInputText();
        else if (wentDown && !_inputBar.IsFocus && !Input.Held(MouseButton.Left)) _inputBar.Focus();
    }

    private AutocompleteItem Item(int index) => Transform.GetChild(index).GetComponent<AutocompleteItem>()!;

    private void Take(AutocompleteItem item)
    {
        // Read first, because InputBar answers a changed text with Display, which may give this
        // item to another command.
        var alias = item.Name;
        _inputBar.Input = alias;
        RTConsole.Instance.SelectCommand(alias);
        RTConsole.Instance.AddLogCommandUsage(alias);
    }
}
