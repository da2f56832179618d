using RTC.Core;
using System.Collections;
using Engine.UI;

namespace RTC.UI;

/// <summary>Where commands are typed; the arrows bring back earlier ones.</summary>
public sealed partial class InputBar : Component
{
    [Authored] private InputField _inputField = null!;
    [Authored] private Button? _executeButton;
    [Authored] private AutocompleteContainer _suggestionsContainer = null!;
    [Authored] private int _commandHistoryCount = 20;

    private CircularBuffer<string> _executedCommands = null!;
    private CommandFilter _commandFilter = null!;

    /// <summary>What stands in the line; a new text makes it the place to go on typing.</summary>
    public string? Input
    {
        get => _inputField.Text;
        set
        {
            _inputField.Text = value ?? "";
            Focus();
        }
    }

    public bool IsFocus => _inputField.IsSelected;

    public void Execute(string? command)
    {
        if (string.IsNullOrWhiteSpace(command)) return;
        RTConsole.Instance.Execute(command.TrimEnd());
        _executedCommands.Add(command + " ");
        Input = "";
    }

    public void Focus()
    {
        if (ActiveAndEnabled) StartRoutine(FocusInNextFrame());
    }

    protected override void OnCreated()
    {
        _executedCommands = new CircularBuffer<string>(_commandHistoryCount);
        _commandFilter = new CommandFilter(RTConsole.Instance);
        _inputField.OnSubmit.Add(Execute);
        _inputField.OnValueChanged.Add(text => _suggestionsContainer.Display(_commandFilter.FilterByName(text)));
        _executeButton.Live()?.OnClick.Add(() => Execute(Input));
    }

    protected override void OnEnabled() => Focus();

    protected override void OnDisabled() => _inputField.Text = "";

    protected override void OnFrame()
    {
        if (_suggestionsContainer.IsFilterActive || !IsFocus) return;
        if (Engine.Input.WentDown(Key.Down)) Input = _executedCommands.GetNext();
        else if (Engine.Input.WentDown(Key.Up)) Input = _executedCommands.GetPrevious();
    }

    // A field that has just been submitted gives the selection up at the end of the frame.
    private IEnumerator FocusInNextFrame()
    {
        yield return null;
        _inputField.Activate();
        _inputField.MoveCaretToEnd();
    }
}
