namespace Game;

/// <summary>Dodges, once the server allows it.</summary>
public partial class QXCharActionDodge : QXComponent
{
    public void RequestDodge() => Unbuilt.Tell();

    /// <summary>What the server said to the request.</summary>
    public void ResponseDodge(bool isSuccess) => Unbuilt.Tell();
}
