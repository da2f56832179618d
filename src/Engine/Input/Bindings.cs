namespace Engine;

/// <summary>The keys behind the game's named buttons and axes.</summary>
internal static class Bindings
{
    public static readonly (string Name, Key[] Keys)[] Buttons =
    [
        ("AttackA", [Key.Space, Key.J]),
        // The second attack has no key: K opens the skills.
        ("AttackB", []),
        ("Dodge", [Key.LeftShift, Key.L]),
        ("Skill0", [Key.Digit1]),
        ("Skill1", [Key.Digit2]),
        ("Skill2", [Key.Digit3]),
        ("Skill3", [Key.Digit4]),
        ("Skill4", [Key.Digit5]),
    ];

    public static readonly (Key[] Less, Key[] More) Horizontal = ([Key.A, Key.Left], [Key.D, Key.Right]);

    public static readonly (Key[] Less, Key[] More) Vertical = ([Key.S, Key.Down], [Key.W, Key.Up]);

    public static int ButtonNumber(string name)
    {
        for (var i = 0; i < Buttons.Length; i++)
            if (Buttons[i].Name == name) return i;
        throw new ArgumentException($"There is no button \"{name}\".");
    }
}
