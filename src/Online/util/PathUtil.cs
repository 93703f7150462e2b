using System.IO;

namespace online;

/// <summary>Paths of resources as texts. Their unified form is lower-case, with "/" between the names and none at the ends.
/// </summary>
public static class PathUtil
{
    public static string UnifyPath(string path) => UnifyPathNoLower(path).ToLowerInvariant();

    public static string UnifyPathNoLower(string path) => path.Replace('\\', '/').Trim('/');

    public static bool IsFileInPath(string file, string folder) =>
        UnifyPath(file).StartsWith(UnifyPath(folder), StringComparison.Ordinal);

    /// <summary>The unified path from the root on; the whole of it when it lies elsewhere.</summary>
    public static string GetPathInFolder(string path, string root, bool keepExtension)
    {
        string rest = UnifyPath(path)[(IsFileInPath(path, root) ? UnifyPath(root).Length : 0)..];
        return UnifyPath(keepExtension ? rest : Path.ChangeExtension(rest, null));
    }

    public static string CombinePath(params string[]? parts) => UnifyPath(string.Join('/', parts ?? []));

    /// <summary>The path without the folders that only say that it is packaged.</summary>
    public static string RemoveLocalFlag(string path) =>
        path.ToLowerInvariant().Replace('\\', '/').Replace(Defines.LOCAL_FILE_FLAG, "");
}
