/*
 * Checks which presses of Backspace and Enter get through to the game while an input method still
 * puts a syllable together. Each case plays a string of events into a Composition and collects the
 * keys that come through, at once from Passes or later from TakeLate.
 */
using Engine.Backend.Raylib;
using Raylib_cs;

namespace Engine.Tests.Backend;

public sealed class CompositionTests
{
    /// <summary>Small letters are keys, syllables what the input method hands over; "←" erases and "↵" ends the line.</summary>
    [Theory]
    [InlineData(false, "ab←", "←")]
    [InlineData(false, "a↵", "↵")]
    [InlineData(true, "dks←←←", "")]
    [InlineData(true, "dks←←←←", "←")]
    [InlineData(true, "dkssu안←←←", "←")]
    [InlineData(true, "dhksrk완←←←", "←")]
    [InlineData(true, "rkqtd값←←", "←")]
    [InlineData(true, "dy↵요", "soon ↵")]
    [InlineData(true, "dy↵", "late ↵")]
    [InlineData(true, "dy요↵", "↵")]
    public void What_is_still_put_together_keeps_the_key_that_erases_and_comes_before_the_one_that_sends(bool composes, string events, string expected)
    {
        var composition = new Composition();
        var reached = "";
        foreach (var step in events)
        {
            if (step is '←' or '↵')
            {
                if (composition.Passes(step == '←' ? KeyboardKey.Backspace : KeyboardKey.Enter, now: 1)) reached += step;
                continue;
            }
            // In "dkssu안←←←" five keys are pressed and 안 takes up three of them. The two left over
            // swallow two erasers, and the third gets through.
            if (char.IsAsciiLetter(step)) composition.Press();
            if (!char.IsAsciiLetter(step) || !composes) composition.Type(step);
        }
        // An Enter held back comes soon after its syllable has arrived, or after a longer wait if
        // none does. It may be handed out once only, or both words would be added.
        if (composition.TakeLate(now: 1.01) == KeyboardKey.Enter) reached += "soon ↵";
        if (composition.TakeLate(now: 1.5) == KeyboardKey.Enter) reached += "late ↵";
        Assert.Equal(expected, reached);
    }
}
