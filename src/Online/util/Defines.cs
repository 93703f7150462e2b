using System.Numerics;
using Engine.Scenes;

namespace online
{
    /// <summary>Constants of the resources and the scene.</summary>
    public static class Defines
    {
        public const int INVALID_ID = 0;
        public const int DEF_RES_VERSION = 1;
        public const string ASSET_BUNDLE_EXTENSION = "assetbundle";
        public const char DIRECTORY_CHAR = '/';
        public const string LOCAL_FILE_FLAG = "resources/";

        /// <summary>Stands for a colour that could not be read: transparent white.</summary>
        public static readonly Rgba INVALID_COLOR = new(1, 1, 1, 0);

        public static readonly Vector3 INVISIBLE_POSITION = new(0, 9999, 0);
        public static readonly IReadOnlyList<string> MAT_TEX_PROPERTY_NAMES = ["_MainTex", "_BumpMap", "_Cube"];
    }

    /// <summary>The publisher's codes of the markets that a build can be made for.</summary>
    public static class OutputPlatformFroms
    {
        public const string TongBuWangLuo = "1005", _91Zhushou = "1055", PPZhushou = "1058";
    }
}

namespace BuildInfos
{
    public static class BuildInfo
    {
        /// <summary>A mark that a release script can replace.</summary>
        public const string BUILD_TIMESTAMP = "__BUILD_TIMESTAMP__";
    }
}
