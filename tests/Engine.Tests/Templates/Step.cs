/*
 * A plain authored object, not a component, nested within components' fields.
 */
namespace Engine.Tests.Templates;

[Authored]
public partial class Step
{
    public string Name = "";
    public float Seconds = 1;
    public SceneObject? At;
}
