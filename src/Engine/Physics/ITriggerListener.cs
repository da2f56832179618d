namespace Engine;

/// <summary>
/// For components beside a collider, or beside the body that carries it: hears what passes when one of the two is a trigger.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other);

    /// <summary>Once for each physics tick, from the second one on.</summary>
    void OnTriggerStay(Collider other) { }

    void OnTriggerExit(Collider other) { }
}
