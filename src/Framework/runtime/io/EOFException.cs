using System.IO;

namespace java.io;

/// <summary>The input ended inside a value.</summary>
public class EOFException(string s) : EndOfStreamException(s);
