namespace ContentCompiler.Sounds;

/// <summary>Answers each moment of a sound with what a room adds to it.</summary>
internal interface IEffect
{
    (float Left, float Right) Next(float left, float right);
}
