/*
 * Builds a panel that tries out input fields and a drop-down, which all report to one heading at
 * its top. Each short field writes there on submit and the drop-down on a change, so whichever was
 * used last decides what the heading says. The tall letter field at the bottom only holds sample
 * text and reports nothing.
 */
using Engine.UI;

namespace Gallery.UI;

[Exhibit("input", "Fields for a name, a number, a password and a letter; a drop-down")]
internal static class Inputs
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 340, 80, 600, 560);
        var text = page.Write("Heading", "Write something", 40, 40, 520, panel);
        var kinds = new[] { InputKind.Any, InputKind.Whole, InputKind.Password };
        for (var i = 0; i < kinds.Length; i++)
        {
            // The handler below captures this local, one per pass, so each field keeps its own
            // kind. Reading kinds[i] there would see i at 3 once the loop has ended, past the end
            // of the array.
            var kind = kinds[i];
            page.Write("Body", kind.ToString(), 40, 96 + i * 60, 120, panel);
            var field = page.Add("InputField", 170, 84 + i * 60, 390, 46, panel).Owner.GetComponent<InputField>()!;
            field.Accepts = kind;
            field.CharacterLimit = 40;
            // The heading reads markup, so typed text goes through Markup.Plain before it is
            // joined in. A password is never echoed.
            field.OnSubmit.Add(submitted => text.Text = kind == InputKind.Password ? "Not telling" : "You wrote " + Engine.Text.Markup.Plain(submitted));
            if (i == 0) field.Text = "Keeper of the lamps";
        }
        var letter = page.Add("InputField", 40, 272, 520, 150, panel).Owner.GetComponent<InputField>()!;
        letter.ManyLines = true;
        letter.Label!.Alignment = Alignment.UpperLeft;
        letter.Text = "Dear keeper,\nthe fog bell rang twice last night, and nobody was at the rope.";
        var choice = page.Add("DropDown", 40, 440, 260, 46, panel).Owner.GetComponent<DropDown>()!;
        choice.SetOptions(["By ship", "By coach", "By courier", "By pigeon", "By bottle", "By hand", "By fire signal", "By bell", "Not at all"]);
        // The event hands over an index into Options, not the text itself.
        choice.OnValueChanged.Add(chosen => text.Text = choice.Options[chosen]);
    }
}
