/*
 * Adds an authored field to Step, so lists can hold a subtype.
 */
namespace Engine.Tests.Templates;

[Authored]
public sealed partial class Jump : Step
{
    [Authored] private int _height;

    public int Height => _height;
}
