/*
 * Splits a text into Marks in two passes. FindTags first lists the tags and marks as valid those
 * that stand alone or have a partner; Read then walks the valid ones, adds the text between them
 * through AddText and lets Apply change the style that the next characters get. Two passes are
 * needed because an opening tag counts only once its closing one is found. The lists are reused,
 * so each Read replaces the Marks and Links of the one before.
 */
using System.Text;

namespace Engine.Text;

/// <summary>
/// Turns a text with tags into marked characters. A tag that is unknown, damaged or lacks its partner is text like any other.
/// </summary>
public sealed class Markup
{
    /// <summary>Stands for "&lt;" in texts that must never act as tags.</summary>
    private const char PlainBracket = '\uE000';

    private readonly List<Tag> _tags = [];
    /// <summary>
    /// Indices into _tags of the colour and bold tags that are open, oldest first.
    /// </summary>
    private readonly List<int> _open = [];

    internal List<Mark> Marks { get; } = [];

    internal List<string> Links { get; } = [];

    /// <summary>
    /// Makes a text from elsewhere (a player's name, a letter) safe to put into a text with tags: it shows as written and can neither
    /// open nor close anything.
    /// </summary>
    public static string Plain(string text) => text.Replace('<', PlainBracket);

    internal void Read(string text, Tags allowed, bool bold)
    {
        Marks.Clear();
        Links.Clear();
        _tags.Clear();
        _open.Clear();
        if (allowed != Tags.None && text.Contains('<')) FindTags(text, allowed);

        var style = new Mark { Bold = bold, Link = -1 };
        var at = 0;
        for (var i = 0; i < _tags.Count; i++)
        {
            // The position stays where it is, so the characters of a rejected tag are shown with
            // the text that follows.
            if (!_tags[i].Valid) continue;
            AddText(text, at, _tags[i].Start, style);
            Apply(i, ref style, bold);
            at = _tags[i].End;
        }
        AddText(text, at, text.Length, style);
    }

    /// <summary>
    /// Control characters are dropped, except line breaks, which stay, and tabs, which become
    /// spaces; a carriage return and line feed thus give one break. A lone half of a surrogate pair
    /// becomes the replacement character.
    /// </summary>
    private void AddText(string text, int from, int to, Mark style)
    {
        while (from < to)
        {
            if (Rune.DecodeFromUtf16(text.AsSpan(from, to - from), out var rune, out var length) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            style.Source = from;
            style.Character = rune.Value == PlainBracket ? '<' : rune.Value == '\t' ? ' ' : rune.Value;
            from += length;
            if (style.Character == '\n' || !Rune.IsControl(rune) || rune.Value == '\t') Marks.Add(style);
        }
    }

    private void Apply(int index, ref Mark style, bool bold)
    {
        var tag = _tags[index];
        switch (tag.Kind)
        {
            case TagKind.Break:
                Marks.Add(style with { Character = '\n', Source = tag.Start });
                break;
            case TagKind.Sprite:
                Marks.Add(style with { Character = 0xFFFC, Source = tag.Start, Sprite = tag.Sprite });
                break;
            case TagKind.Link:
                if (!tag.Closes) Links.Add(tag.Link!);
                style.Link = (short)(tag.Closes ? -1 : Links.Count - 1);
                break;
            case TagKind.Color or TagKind.Bold:
                Restyle(ref style, index, bold);
                break;
        }
    }

    /// <summary>A closing tag brings back what the tags that are still open say.</summary>
    private void Restyle(ref Mark style, int index, bool bold)
    {
        if (_tags[index].Closes) CloseLast(_tags[index].Kind);
        else _open.Add(index);
        // Built anew from what is open, not undone: with red and then gold open, closing gold
        // brings red back. A text that is bold from the start stays bold.
        style.Bold = bold;
        style.Color = 0;
        foreach (var open in _open)
            if (_tags[open].Kind == TagKind.Bold) style.Bold = true;
            else style.Color = _tags[open].Color;
    }

    /// <summary>
    /// Takes the newest of the kind even when others were opened after it, so tags may cross.
    /// </summary>
    private void CloseLast(TagKind kind)
    {
        var last = _open.Count - 1;
        while (last >= 0 && _tags[_open[last]].Kind != kind) last--;
        if (last >= 0) _open.RemoveAt(last);
    }

    private void FindTags(string text, Tags allowed)
    {
        for (var start = text.IndexOf('<'); start >= 0 && start < text.Length; start = text.IndexOf('<', start))
        {
            var end = text.IndexOf('>', start) + 1;
            if (end == 0) break;
            if (!TagReader.TryRead(text.AsSpan(start + 1, end - start - 2), allowed, out var tag))
            {
                // Moves on by one character only, since a tag may begin inside what was just
                // rejected.
                start++;
                continue;
            }
            (tag.Start, tag.End) = (start, end);
            if (tag.Kind == TagKind.Verbatim && !tag.Closes)
            {
                // Nothing in between is a tag, whatever it looks like.
                var close = text.IndexOf("</noparse>", end, StringComparison.OrdinalIgnoreCase);
                if (close >= 0)
                {
                    // Both are valid at once and go past Add; Apply has no case for them, so they
                    // vanish while the text between stays as written.
                    tag.Valid = true;
                    _tags.Add(tag);
                    _tags.Add(tag with { Closes = true, Start = close, End = close + 10 });
                    end = close + 10;
                }
            }
            else Add(tag);
            start = end;
        }
    }

    private void Add(Tag tag)
    {
        tag.Valid = tag.Kind is TagKind.Break or TagKind.Sprite;
        if (tag.Closes && TryFindPartner(tag.Kind, out var partner))
        {
            _tags[partner] = _tags[partner] with { Valid = true };
            tag.Valid = true;
        }
        _tags.Add(tag);
    }

    /// <summary>
    /// Not yet valid means not yet paired, so searching backwards gives the nearest opening tag
    /// that is still free, and each is used once.
    /// </summary>
    private bool TryFindPartner(TagKind kind, out int partner)
    {
        for (partner = _tags.Count - 1; partner >= 0; partner--)
            if (_tags[partner] is { Valid: false, Closes: false } tag && tag.Kind == kind) return true;
        return false;
    }
}
