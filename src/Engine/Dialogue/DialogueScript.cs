using System.Text;

namespace Engine.Dialogue;

/// <summary>
/// Runs the commands on an object below its own, one after the other, in the order in which they stand there. Each such object is a
/// block, found by its name.
/// </summary>
public sealed partial class DialogueScript : Component
{
    private readonly List<DialogueCommand> _commands = [];
    private readonly Action _advance;

    [Authored] private List<DialogueVariable> _variables = [];

    private int _next;
    private bool _due;
    private bool _advancing;

    public DialogueScript() => _advance = Advance;

    /// <summary>The block that begins; the first one unless named.</summary>
    public string FirstBlock { get; set; } = "";

    public bool IsRunning { get; private set; }

    /// <summary>The last command of a block is done; stopping does not count.</summary>
    public Callbacks Ended { get; } = new();

    /// <summary>Leaves the present block for another; false when there is none of this name.</summary>
    public bool Run(string block = "")
    {
        Stop();
        if (block.Length == 0) block = FirstBlock;
        var found = block.Length > 0 ? Transform.Find(block) : Transform.Children.Count > 0 ? Transform.Children[0] : null;
        if (found == null) return false;
        _commands.Clear();
        found.Owner.GetComponents(_commands);
        _next = 0;
        IsRunning = true;
        Advance();
        return true;
    }

    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (_next > 0) _commands[_next - 1].Cancel();
    }

    /// <summary>Has all commands forget what they counted.</summary>
    public void ResetCommands()
    {
        foreach (var command in Owner.GetComponentsInChildren<DialogueCommand>(includeInactive: true)) command.OnReset();
    }

    public void SetVariable(string name, string value)
    {
        var variable = _variables.Find(known => known.Name == name);
        if (variable is null) _variables.Add(variable = new DialogueVariable { Name = name });
        variable.Value = value;
    }

    /// <summary>Puts the variables' values into a text; names that nobody set stay as they are written.</summary>
    public string Fill(string text)
    {
        if (!text.Contains("{$")) return text;
        var filled = new StringBuilder(text);
        foreach (var variable in _variables) filled.Replace($"{{${variable.Name}}}", variable.Value);
        return filled.ToString();
    }

    protected override void OnDisabled() => Stop();

    private void Advance()
    {
        // A command that is done at once gets here from inside the loop: long blocks must not pile up calls.
        _due = true;
        if (_advancing) return;
        _advancing = true;
        while (_due && IsRunning)
        {
            _due = false;
            if (_next < _commands.Count) Enter(_commands[_next++]);
            else End();
        }
        _advancing = false;
    }

    private void Enter(DialogueCommand command)
    {
        try
        {
            command.Enter(this, _advance);
        }
        catch (Exception error)
        {
            // A broken step would otherwise keep the player in the conversation for ever.
            Log.Exception(error, command);
            _due = true;
        }
    }

    private void End()
    {
        IsRunning = false;
        Ended.Invoke();
    }
}
