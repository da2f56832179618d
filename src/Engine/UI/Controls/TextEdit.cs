using System.Globalization;

namespace Engine.UI;

/// <summary>A text under edit: the caret, what is selected, and the steps between characters as a reader sees them.</summary>
internal sealed class TextEdit
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The selection's other end; the caret itself when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public bool HasSelection => Caret != Anchor;

    public (int From, int To) Selection => (Math.Min(Caret, Anchor), Math.Max(Caret, Anchor));

    public string SelectedText => Text[Selection.From..Selection.To];

    public void Replace(string text)
    {
        Text = text;
        Select(Math.Min(Anchor, text.Length), Math.Min(Caret, text.Length));
    }

    public void Select(int anchor, int caret)
    {
        Anchor = Math.Clamp(anchor, 0, Text.Length);
        Caret = Math.Clamp(caret, 0, Text.Length);
    }

    public void MoveTo(int caret, bool selecting) => Select(selecting ? Anchor : caret, caret);

    public void Move(int direction, bool byWord, bool selecting)
    {
        // Without shift, the first step only leaves the selection.
        if (HasSelection && !selecting && !byWord) MoveTo(direction < 0 ? Selection.From : Selection.To, false);
        else MoveTo(Step(Caret, direction, byWord), selecting);
    }

    public void Erase(int direction, bool byWord)
    {
        if (!HasSelection) Select(Step(Caret, direction, byWord), Caret);
        Insert("");
    }

    /// <summary>Puts a text in the selection's place.</summary>
    public void Insert(string text)
    {
        var (from, to) = Selection;
        Text = string.Concat(Text.AsSpan(0, from), text, Text.AsSpan(to));
        Select(from + text.Length, from + text.Length);
    }

    public void SelectWord(int at)
    {
        var (from, to) = (at, at);
        while (from > 0 && IsWord(from - 1)) from--;
        while (to < Text.Length && IsWord(to)) to++;
        Select(from, to);
    }

    private int Step(int from, int direction, bool byWord)
    {
        var at = NextCharacter(from, direction);
        if (!byWord) return at;
        while (at > 0 && at < Text.Length && !EndsWord(at, direction)) at = NextCharacter(at, direction);
        return at;
    }

    /// <summary>True between a word that was passed and what lies beyond it.</summary>
    private bool EndsWord(int at, int direction) => direction < 0 ? IsWord(at) && !IsWord(at - 1) : IsWord(at - 1) && !IsWord(at);

    private int NextCharacter(int from, int direction)
    {
        if (direction > 0) return from >= Text.Length ? from : from + StringInfo.GetNextTextElementLength(Text, from);
        var at = 0;
        // Accents and paired halves belong to what stands before them.
        for (var next = 0; next < from; next += StringInfo.GetNextTextElementLength(Text, next)) at = next;
        return at;
    }

    private bool IsWord(int index) => char.IsLetterOrDigit(Text[index]) || char.IsSurrogate(Text[index]);
}
