namespace Engine.Backend;

/// <summary>The lights that reach a thing, by their number in the view: one from afar and up to four close ones; -1 for none.</summary>
public readonly record struct LightPick(sbyte Sun, sbyte Near0, sbyte Near1, sbyte Near2, sbyte Near3)
{
    public const int MostNear = 4;

    public static readonly LightPick None = new(-1, -1, -1, -1, -1);

    public sbyte Near(int index) => index switch { 0 => Near0, 1 => Near1, 2 => Near2, _ => Near3 };
}
