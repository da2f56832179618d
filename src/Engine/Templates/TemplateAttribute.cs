/*
 * Keeps an attribute's own line beside its text, so that a mistake is reported where it stands.
 */
namespace Engine;

public readonly record struct TemplateAttribute(string Name, string Value, int Line);
