namespace Engine.UI;

public partial class InputField
{
    /// <summary>Goes on to the next field that a tap could reach, or to the one before; after the last comes the first.</summary>
    private void GoToNextField(bool back)
    {
        var fields = GetComponentInParent<Canvas>()!.Root.Owner.GetComponentsInChildren<InputField>().FindAll(field => field == this || field.IsInReach);
        var here = fields.IndexOf(this);
        var next = fields[(here + (back ? fields.Count - 1 : 1)) % fields.Count];
        if (next != this) next.Activate();
    }
}
