namespace Game;

[Waiting("For bodies; none needs it yet.")]
public sealed partial class CharacterPartRootBone
{
    /// <summary>An object and the bone that it hangs on.</summary>
    [Authored]
    public partial class ObjectLink
    {
        public SceneObject? Object;

        /// <summary>The key of the object when it is not given itself.</summary>
        public string ObjectPath = "";

        /// <summary>The bone's name.</summary>
        public string ObjectParents = "";
    }
}
