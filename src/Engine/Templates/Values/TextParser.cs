/*
 * Returns false for a text that is no T; TextReader then ignores the value.
 */
namespace Engine;

internal delegate bool TextParser<T>(string text, out T value);
