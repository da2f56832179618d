namespace Game;

public static class BehaviourExtension
{
    /// <summary>Switches the component's object on or off; one that is gone is left alone.</summary>
    public static void SetSafeActive(this Component? self, bool isActive)
    {
        if (self) self.Owner.SetActive(isActive);
    }
}
