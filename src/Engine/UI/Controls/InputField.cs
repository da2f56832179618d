using System.Numerics;
using System.Text;

namespace Engine.UI;

/// <summary>A text that the player edits while the field is selected.</summary>
public partial class InputField : Selectable, IPointerClick, IBeginDrag, IDrag
{
    private readonly TextEdit _edit = new();
    private TextGraphic? _label;
    private CaretGraphic? _caret;
    private string _text = "";
    private float _scroll;
    private Vector2 _labelPlace;
    private KeyRepeat _repeat;
    private double _lastClick = double.MinValue;
    private bool _choseAll;

    /// <summary>The frame whose keys were meant for another field.</summary>
    private long _begunIn;

    /// <summary>Every change notifies, whether the player or code made it; a handler may set another text.</summary>
    public string Text
    {
        get => _text;
        set
        {
            value = Limit(Clean(value ?? ""));
            _edit.Replace(value);
            Take(value);
        }
    }

    /// <summary>Shows the text. Its parent cuts off what does not fit.</summary>
    public TextGraphic? Label
    {
        get => _label.Live();
        set => _label = value;
    }

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? Placeholder { get; set; }

    /// <summary>The most characters it takes; 0 for any number.</summary>
    public int CharacterLimit { get; set; }

    public InputKind Accepts { get; set; }

    public bool ReadOnly { get; set; }

    /// <summary>Return begins a new line instead of submitting.</summary>
    public bool ManyLines { get; set; }

    public Callbacks<string> OnValueChanged { get; } = new();

    /// <summary>Return was pressed.</summary>
    public Callbacks<string> OnSubmit { get; } = new();

    /// <summary>The player is done, by return or by going elsewhere.</summary>
    public Callbacks<string> OnEndEdit { get; } = new();

    /// <summary>The field lost the selection; after <see cref="OnEndEdit"/>.</summary>
    public Callbacks<string> OnDeselected { get; } = new();

    /// <summary>True while typing goes to this field.</summary>
    public bool IsEditing { get; private set; }

    internal TextEdit Edit => _edit;

    /// <summary>Selects the field and begins to edit.</summary>
    public void Activate()
    {
        Select();
        BeginEdit();
    }

    public void SetSilently(string text)
    {
        _text = Limit(Clean(text));
        _edit.Replace(_text);
        Show();
    }

    public void MoveCaretToEnd()
    {
        _edit.MoveTo(_text.Length, selecting: false);
        Show();
    }

    public void SelectAll()
    {
        _edit.Select(0, _text.Length);
        Show();
    }

    public override void OnSelect()
    {
        base.OnSelect();
        BeginEdit();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        EndEdit();
        OnDeselected.Invoke(_text);
    }

    public virtual void OnPointerClick(PointerEvent pointer) { }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsEditing) return;
        var twice = Clock.UnscaledTime - _lastClick < 0.35;
        _lastClick = Clock.UnscaledTime;
        // Who comes to a line mostly means to write another one. All of it is chosen; the next press says where in it. By now this press has
        // selected the field, which began the editing.
        _choseAll = _begunIn == Clock.FrameNumber && !ManyLines;
        if (_choseAll) return;
        var at = FindIndex(pointer.Position, pointer.PressCamera);
        if (twice && Accepts != InputKind.Password) _edit.SelectWord(at);
        else if (twice) _edit.Select(0, _text.Length);
        else _edit.MoveTo(at, Input.Held(Key.LeftShift) || Input.Held(Key.RightShift));
        Show();
    }

    /// <summary>A drag chooses from where it began, also in a field that was just come to.</summary>
    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (_choseAll && IsEditing) _edit.MoveTo(FindIndex(pointer.PressPosition, pointer.PressCamera), selecting: false);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsEditing) return;
        _edit.MoveTo(FindIndex(pointer.Position, pointer.PressCamera), selecting: true);
        Show();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        EndEdit();
    }

    protected override void OnFrame()
    {
        if (!IsEditing) return;
        var before = (_edit.Text, _edit.Caret, _edit.Anchor);
        ReadCharacters();
        ReadKeys();
        if (before == (_edit.Text, _edit.Caret, _edit.Anchor)) return;
        if (_edit.Text != _text) Take(_edit.Text);
        else Show();
    }

    private void BeginEdit()
    {
        if (IsEditing || !ActiveAndEnabled || !IsInteractable) return;
        IsEditing = Input.Writing = true;
        _begunIn = Clock.FrameNumber;
        // Characters typed before belong to nobody.
        while (Host.Current.Settings.Window.NextTypedCharacter() != 0) { }
        _edit.Select(0, _text.Length);
        ShowCaret();
        Show();
    }

    private void ShowCaret()
    {
        if (_caret == null && Label is { } label)
        {
            _labelPlace = label.Rect.AnchoredPosition;
            _caret = label.Rect.Add<CaretGraphic>("Caret");
            _caret.Rect.Stretch();
            _caret.Field = this;
            _caret.HitTarget = false;
        }
        if (_caret == true) _caret.Owner.SetActive(true);
    }

    private void EndEdit()
    {
        if (!IsEditing) return;
        IsEditing = Input.Writing = false;
        if (_caret == true) _caret.Owner.SetActive(false);
        _edit.MoveTo(0, selecting: false);
        Show();
        OnEndEdit.Invoke(_text);
    }

    private void Submit()
    {
        // The last letters may have come in this frame, too.
        if (_edit.Text != _text) Take(_edit.Text);
        OnSubmit.Invoke(_text);
        EndEdit();
        if (IsSelected) Host.Current.Pointer.Selected = null;
    }

    private void ReadCharacters()
    {
        var window = Host.Current.Settings.Window;
        for (int character; (character = window.NextTypedCharacter()) != 0;)
            if (Rune.IsValid(character)) Insert(new Rune(character).ToString());
    }

    private void ReadKeys()
    {
        var shift = Input.Held(Key.LeftShift) || Input.Held(Key.RightShift);
        var control = Input.Held(Key.LeftControl) || Input.Held(Key.RightControl);
        if (_repeat.Fires(Key.Left)) _edit.Move(-1, control, shift);
        if (_repeat.Fires(Key.Right)) _edit.Move(1, control, shift);
        if (_repeat.Fires(Key.Up)) MoveLine(-1, shift);
        if (_repeat.Fires(Key.Down)) MoveLine(1, shift);
        if (Input.WentDown(Key.Home)) _edit.MoveTo(LineStart(_edit.Caret), shift);
        if (Input.WentDown(Key.End)) _edit.MoveTo(LineEnd(_edit.Caret), shift);
        if (control) ReadShortcuts();
        if (!ReadOnly && _repeat.Fires(Key.Backspace)) _edit.Erase(-1, control);
        if (!ReadOnly && _repeat.Fires(Key.Delete)) _edit.Erase(1, control);
        // The press that led here is not meant for this field.
        if (_begunIn == Clock.FrameNumber) return;
        if (Input.WentDown(Key.Tab)) GoToNextField(shift);
        if (!Input.WentDown(Key.Return)) return;
        if (ManyLines && !control) Insert("\n");
        else Submit();
    }

    private void ReadShortcuts()
    {
        var window = Host.Current.Settings.Window;
        if (Input.WentDown(Key.A)) _edit.Select(0, _edit.Text.Length);
        if (_edit.HasSelection && Accepts != InputKind.Password && (Input.WentDown(Key.C) || Input.WentDown(Key.X)))
        {
            window.Clipboard = _edit.SelectedText;
            if (Input.WentDown(Key.X) && !ReadOnly) _edit.Insert("");
        }
        if (_repeat.Fires(Key.V)) Insert(window.Clipboard);
    }

    /// <summary>Types a text: without characters that the field does not take, and only as much as there is room for.</summary>
    private void Insert(string text)
    {
        if (ReadOnly) return;
        text = Clean(text);
        if (CharacterLimit > 0)
        {
            var room = CharacterLimit - (_edit.Text.Length - _edit.SelectedText.Length);
            text = Cut(text, Math.Max(0, room));
        }
        if (text.Length == 0 || !IsNumberPart(text)) return;
        _edit.Insert(text);
    }

    private bool IsNumberPart(string text)
    {
        if (Accepts is not (InputKind.Whole or InputKind.Decimal)) return true;
        var (from, to) = _edit.Selection;
        var whole = string.Concat(_edit.Text.AsSpan(0, from), text, _edit.Text.AsSpan(to));
        var digits = whole.AsSpan(whole.StartsWith('-') ? 1 : 0);
        if (Accepts == InputKind.Decimal && digits.IndexOf('.') is var point and >= 0)
            return !digits[..point].ContainsAnyExceptInRange('0', '9') && !digits[(point + 1)..].ContainsAnyExceptInRange('0', '9');
        return !digits.ContainsAnyExceptInRange('0', '9');
    }

    private string Clean(string text)
    {
        if (!text.AsSpan().ContainsAnyInRange('\0', '\x1F') && !text.AsSpan().ContainsAnyInRange('\x7F', '\x9F')) return text;
        var clean = new StringBuilder(text.Length);
        foreach (var character in text.Replace("\r\n", "\n").Replace('\r', '\n'))
            if (!char.IsControl(character) || character == '\n' && ManyLines) clean.Append(character);
        return clean.ToString();
    }

    private string Limit(string text) => CharacterLimit > 0 ? Cut(text, CharacterLimit) : text;

    private static string Cut(string text, int length)
    {
        if (text.Length <= length) return text;
        return text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];
    }

    private void Take(string text)
    {
        var changed = _text != text;
        _text = text;
        Show();
        if (changed) OnValueChanged.Invoke(text);
    }

    private void MoveLine(int direction, bool selecting)
    {
        if (!ManyLines || Label is not { } label) _edit.MoveTo(direction < 0 ? 0 : _edit.Text.Length, selecting);
        else _edit.MoveTo(label.FindIndex(label.GetCaret(_edit.Caret) + new Vector2(0, -direction * label.FontSize * 1.2f)), selecting);
    }

    private int LineStart(int at) => at == 0 ? 0 : _edit.Text.LastIndexOf('\n', at - 1) + 1;

    private int LineEnd(int at) => _edit.Text.IndexOf('\n', at) is var end and >= 0 ? end : _edit.Text.Length;

    private int FindIndex(Vector2 screen, Camera? camera) =>
        Label is { } label && label.Rect.TryToLocal(screen, camera, out var local) ? label.FindIndex(local) : 0;

    private void Show()
    {
        if (Placeholder == true) Placeholder.Enabled = _text.Length == 0;
        if (Label is not { } label) return;
        label.Wrap = ManyLines;
        label.Text = Accepts == InputKind.Password ? new string('●', _text.Length) : _text;
        if (_caret == true) _caret.Repaint();
        ScrollToCaret(label);
    }

    /// <summary>Moves the text so that the caret stays in sight: a single line to the side, several lines up and down.</summary>
    private void ScrollToCaret(TextGraphic label)
    {
        if (_caret == null) return;
        var caret = label.GetCaret(_edit.Caret);
        if (ManyLines)
        {
            var (ascent, descent) = (label.Font.Ascent * label.FontSize, label.Font.Descent * label.FontSize);
            var baseline = label.Rect.Max.Y - caret.Y;
            Scroll(baseline - ascent, baseline + descent, label.PreferredHeight, label.Rect.Height);
        }
        else
        {
            var left = caret.X - label.Rect.Min.X;
            Scroll(left, left + 2, label.PreferredWidth + 2, label.Rect.Width);
        }
        label.Rect.AnchoredPosition = _labelPlace + (ManyLines ? new Vector2(0, _scroll) : new Vector2(-_scroll, 0));
    }

    /// <summary>As little as brings the caret into the room, and never past the text's end.</summary>
    private void Scroll(float caretBegin, float caretEnd, float length, float room) =>
        _scroll = Math.Clamp(Math.Max(Math.Min(_scroll, caretBegin), caretEnd - room), 0, Math.Max(0, length - room));
}
