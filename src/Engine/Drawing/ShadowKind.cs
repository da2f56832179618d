/*
 * Offers no shadow or a hard one; None is 0, the default.
 */
namespace Engine;

public enum ShadowKind
{
    None,
    Hard,
}
